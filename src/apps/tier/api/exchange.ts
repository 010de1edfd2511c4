import { Platform } from 'react-native';
import { appGraphql, client, sendOnce } from '@/core/graphql';
import { serverNow } from '@/core/utils';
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

/** The exchanges that the customer was told of: they answer no later one. */
const told: { voucherPid: string; point: Ordering['point']; at: string }[] = [];

/** The order for this gift that the customer has not been told of yet. */
const findOrder = async (
  { pid, point }: Ordering,
  isSince: (date?: string | null) => boolean,
): Promise<Ordered | undefined> => {
  const moved = await client.query({ query: GET_POINT_TRANSACTIONS, variables: { input: FIRST } });
  const orders = moved.data?.vo_point_transactions?.docs?.filter(
    ({ description, pointsAmount, createdAt }) =>
      description === 'place_order' && pointsAmount === point && isSince(createdAt),
  );
  // A movement does not name its gift: another one for as many points may just have been exchanged.
  const known = told.filter((one) => one.point === point && isSince(one.at));
  if (!orders || orders.length <= known.length) return undefined;
  const bought = await client.query({ query: GET_UB_VOUCHERS, variables: { input: FIRST } });
  const voucher = bought.data?.vo_ub_vouchers?.docs?.find(
    (one) => one.ubGift?.pid === pid && !told.some(({ voucherPid }) => voucherPid === one.pid),
  );
  return voucher && { pid: orders[0]?.pid, voucherPid: voucher.pid ?? '' };
};

/** Exchanges points for one voucher. */
export const placeGiftOrder = async (gift: Ordering) => {
  const outcome = await sendOnce<Ordered>(
    async (context) => {
      const input = { giftId: gift.id, platform: Platform.OS, quantity: 1 };
      const { data } = await client.mutate({ mutation: PLACE_GIFT_ORDER, variables: { input }, context });
      const order = data?.place_gift_order;
      return { pid: order?.pid, voucherPid: order?.ubVouchers?.[0]?.pid ?? '' };
    },
    (isSince) => findOrder(gift, isSince),
  );
  const { voucherPid } = outcome.answer ?? {};
  if (voucherPid) told.push({ voucherPid, point: gift.point, at: new Date(serverNow()).toISOString() });
  return outcome;
};
