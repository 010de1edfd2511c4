import { appGraphql, useLazyWQuery } from '@/core/graphql';

const GET_TOTAL_RECEIVED_PROFIT = appGraphql(`
  query total_fs_profit_received {
    total_fs_profit_received
  }
`);

/** All profit that was paid into the flexible savings so far, in dong. */
export const useGetTotalReceivedProfit = () => {
  const [getTotalReceivedProfit, { data, loading }] = useLazyWQuery(GET_TOTAL_RECEIVED_PROFIT);
  return {
    getTotalReceivedProfit,
    totalReceivedProfit: data?.total_fs_profit_received ?? undefined,
    loadingTotalReceivedProfit: loading,
  };
};
