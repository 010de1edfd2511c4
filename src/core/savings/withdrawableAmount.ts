import { appGraphql, useLazyWQuery } from '@/core/graphql';

const GET_FS_WITHDRAWABLE_AMOUNT = appGraphql(`
  query fs_withdrawable_amount {
    fs_withdrawable_amount {
      amount
    }
  }
`);

/** What the customer can take out of the flexible savings now, in dong. */
export const useGetFsWithdrawableAmount = () => {
  const [getFsWithdrawableAmount, { loading }] = useLazyWQuery(GET_FS_WITHDRAWABLE_AMOUNT);
  return { getFsWithdrawableAmount, loading };
};
