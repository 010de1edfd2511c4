import { appGraphql, useLazyWQuery } from '@/core/graphql';
import { readStateOf } from '@/core/utils';

const GET_DEPOSIT_WITHDRAW = appGraphql(`
  query ($input: IdInput) {
    deposit_withdraw(input: $input) {
      amount
      description
      status
      deposit_token
      created_at
    }
  }
`);

export const TRANSACTION_BY_ID = appGraphql(`
  query transactions($input: GetTransactionsInput) {
    transactions(input: $input) {
      docs {
        transaction_id
        reward_amount
      }
    }
  }
`);

/** One deposit or withdrawal, by the id given to the call. */
export const useGetDepositWithdraw = () => {
  const [getDepositWithdraw, { data, loading, called }] = useLazyWQuery(GET_DEPOSIT_WITHDRAW);
  const depositWithdraw = data?.deposit_withdraw;
  return { getDepositWithdraw, depositWithdraw, state: readStateOf(depositWithdraw, loading || !called) };
};
