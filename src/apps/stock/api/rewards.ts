import { frsGraphql, useLazyFRSQuery } from '@/core/graphql';

const GET_COUNT_STOCK_USER_REWARD = frsGraphql(`
  query count_stock_user_rewards($status: StockUserRewardStatus!) {
    count_stock_user_rewards(status: $status) {
      status
      message
      amount
    }
  }
`);

/** How many rewards of the stock section the customer has, for instance those that can be claimed. */
export const useCountStockUserReward = () => {
  const [getCountStockUserReward, { data }] = useLazyFRSQuery(GET_COUNT_STOCK_USER_REWARD);
  return { amount: data?.count_stock_user_rewards?.amount ?? 0, getCountStockUserReward };
};
