import { Platform } from 'react-native';
import { appGraphql, client, sendOnce, type IsNew } from '@/core/graphql';
import { formatNumber } from '@/core/utils';
import type { GiftDetail } from './gifts';
import { GET_POINT_TRANSACTIONS } from './points';
import { GET_UB_VOUCHERS } from './vouchers';

const PLACE_GIFT_ORDER = appGraphql(`
  mutation place_gift_order($input: PlaceGiftOrdersInput) {
    place_gift_order(input: $input) {
      pid
      status
      ubVouchers {
        pid
      }
    }
  }
`);

interface Ordered {
  /** Without one there is no order. */
  pid?: string | null;
  voucherPid: string;
}

const FIRST = { page: 1, limit: 20 };

type Ordering = Pick<GiftDetail, 'id' | 'pid' | 'point'>;

/** A movement names no gift: those of exchanges for as many points are told apart by their number. */
const movementOf = ({ point }: Ordering) => `exchange for ${point}`;

/** The order for this gift that the customer has not been told of yet. */
const findOrder = async (gift: Ordering, isNew: IsNew): Promise<Ordered | undefined> => {
  const moved = await client.query({ query: GET_POINT_TRANSACTIONS, variables: { input: FIRST } });
  const order = moved.data?.vo_point_transactions?.docs?.find(
    ({ description, pointsAmount, createdAt }) =>
      description === 'place_order' && pointsAmount === gift.point && isNew(createdAt, movementOf(gift)),
  );
  if (!order) return undefined;
  const bought = await client.query({ query: GET_UB_VOUCHERS, variables: { input: FIRST } });
  const voucher = bought.data?.vo_ub_vouchers?.docs?.find(
    ({ ubGift, pid }) => ubGift?.pid === gift.pid && isNew(order.createdAt, pid),
  );
  return voucher && { pid: order.pid, voucherPid: voucher.pid ?? '' };
};

/** Exchanges points for one voucher. */
export const placeGiftOrder = (gift: Ordering) =>
  sendOnce<Ordered>(
    async (context) => {
      const input = { giftId: gift.id, platform: Platform.OS, quantity: 1 };
      const { data } = await client.mutate({ mutation: PLACE_GIFT_ORDER, variables: { input }, context });
      const order = data?.place_gift_order;
      return { pid: order?.pid, voucherPid: order?.ubVouchers?.[0]?.pid ?? '' };
    },
    (isNew) => findOrder(gift, isNew),
    {
      idsOf: ({ voucherPid }) => (voucherPid ? [voucherPid, movementOf(gift)] : []),
      sharedName: movementOf(gift),
      again: { kind: 'exchange', what: formatNumber(gift.point) },
    },
  );
