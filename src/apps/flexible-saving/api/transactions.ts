import { appGraphql, useLazyWQuery, type ResultOf } from '@/core/graphql';

const GET_DEPOSIT_WITHDRAW = appGraphql(`
  query ($input: IdInput) {
    deposit_withdraw(input: $input) {
      amount
      description
      status
      deposit_token
      created_at
      gross_interest_amount
      tax_amount
      fee_amount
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

export type DepositWithdraw = NonNullable<ResultOf<typeof GET_DEPOSIT_WITHDRAW>['deposit_withdraw']>;

/** Reads one deposit or withdrawal by its id; without one there is nothing to read. */
export const useReadDepositWithdraw = () => {
  const [ask] = useLazyWQuery(GET_DEPOSIT_WITHDRAW);
  return async (id: string | undefined) =>
    id ? (await ask({ variables: { input: { id } } })).data?.deposit_withdraw : undefined;
};
