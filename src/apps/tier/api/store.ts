import { Platform } from 'react-native';
import { appGraphql, client, sendOnce, useWQuery, type ResultOf } from '@/core/graphql';
import { showApiError } from '@/core/toast';
import { GET_POINT_TRANSACTIONS } from './points';

export const GET_UB_CATEGORIES = appGraphql(`
  query {
    vo_ub_categories {
      categoryId
      categoryTitle
    }
  }
`);

export const GET_UB_GIFTS = appGraphql(`
  query vo_ub_gifts($input: UbGiftsInput) {
    vo_ub_gifts(input: $input) {
      docs {
        id
        pid
        status
        categoryId
        giftId
        title
        type
        price
        point
        image
        imagesRectangle
        brand
        brandImage
        appliedFromTierId
        quantity
      }
      total
      limit
      page
      pages
    }
  }
`);

export type StoreGift = NonNullable<
  NonNullable<ResultOf<typeof GET_UB_GIFTS>['vo_ub_gifts']>['docs']
>[number];

export const GET_UB_GIFT = appGraphql(`
  query vo_ub_gift($input: GetUbGiftInput) {
    vo_ub_gift(input: $input) {
      id
      pid
      status
      categoryId
      giftId
      title
      type
      price
      point
      image
      brand
      brandImage
      appliedFromTierId
      quantity
      note
      office
      expireDuration
    }
  }
`);

export type GiftDetail = NonNullable<ResultOf<typeof GET_UB_GIFT>['vo_ub_gift']>;

export const useStoreGift = (pid: string, onRead: (gift: GiftDetail) => void) => {
  const { data, loading, refetch } = useWQuery(GET_UB_GIFT, {
    variables: { input: { pid } },
    onCompleted: ({ vo_ub_gift }) => vo_ub_gift && onRead(vo_ub_gift),
    onError: showApiError,
  });
  return { gift: data?.vo_ub_gift ?? undefined, loading, refetch };
};

export const GET_UB_VOUCHERS = appGraphql(`
  query vo_ub_vouchers($input: UbVouchersInput) {
    vo_ub_vouchers(input: $input) {
      docs {
        pid
        status
        expired
        ubGift {
          pid
          status
          title
          type
          point
          image
          imagesRectangle
        }
      }
      total
      limit
      page
      pages
    }
  }
`);

export type BoughtVoucher = NonNullable<
  NonNullable<ResultOf<typeof GET_UB_VOUCHERS>['vo_ub_vouchers']>['docs']
>[number];

export const GET_UB_VOUCHER = appGraphql(`
  query vo_ub_voucher($pid: String) {
    vo_ub_voucher(input: { pid: $pid }) {
      pid
      codeImage
      expired
      code
      pin
      serial
      ubGift {
        pid
        title
        type
        point
        brand
        image
        status
        codeDisplay
        codeDisplayType
      }
    }
  }
`);

export type VoucherDetail = NonNullable<ResultOf<typeof GET_UB_VOUCHER>['vo_ub_voucher']>;

export const useVoucher = (pid: string) => {
  const { data, loading, refetch } = useWQuery(GET_UB_VOUCHER, { variables: { pid }, onError: showApiError });
  return { voucher: data?.vo_ub_voucher ?? undefined, loading, refetch };
};

export const PLACE_GIFT_ORDER = appGraphql(`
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

/** Vouchers that the customer was told of: they answer no later order. */
const told = new Set<string>();

/** The order for this gift that the customer has not been told of yet. */
const findOrder = async (
  { pid, point }: Ordering,
  isSince: (date?: string | null) => boolean,
): Promise<Ordered | undefined> => {
  const moved = await client.query({ query: GET_POINT_TRANSACTIONS, variables: { input: FIRST } });
  const order = moved.data?.vo_point_transactions?.docs?.find(
    ({ description, pointsAmount, createdAt }) =>
      description === 'place_order' && pointsAmount === point && isSince(createdAt),
  );
  if (!order) return undefined;
  const bought = await client.query({ query: GET_UB_VOUCHERS, variables: { input: FIRST } });
  const voucher = bought.data?.vo_ub_vouchers?.docs?.find(
    (one) => one.ubGift?.pid === pid && !told.has(one.pid ?? ''),
  );
  return voucher && { pid: order.pid, voucherPid: voucher.pid ?? '' };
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
  if (outcome.answer) told.add(outcome.answer.voucherPid);
  return outcome;
};
