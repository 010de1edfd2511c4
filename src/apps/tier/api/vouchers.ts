import { appGraphql, useWQuery, type ResultOf } from '@/core/graphql';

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

const GET_UB_VOUCHER = appGraphql(`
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
  const { data, loading, refetch } = useWQuery(GET_UB_VOUCHER, { variables: { pid } });
  return { voucher: data?.vo_ub_voucher ?? undefined, loading, refetch };
};
