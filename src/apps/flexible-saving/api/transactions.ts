import { appGraphql, useLazyWQuery } from '@/core/graphql';

/** What lists and a movement by itself tell alike. */
export const MOVEMENT_FIELDS = `
  ids
  created_at
  amount
  description
  status
  gross_interest_amount
  tax_amount
  fee_amount
` as const;

const GET_DEPOSIT_WITHDRAW = appGraphql(`
  query ($input: IdInput) {
    deposit_withdraw(input: $input) {
      transaction_id: deposit_token
      ${MOVEMENT_FIELDS}
    }
  }
`);

export const TRANSACTION_BY_ID = appGraphql(`
  query transactions($input: GetTransactionsInput) {
    transactions(input: $input) {
      docs {
        transaction_id
        status
        reward_amount
      }
    }
  }
`);

/** Reads one deposit or withdrawal by its id; without one there is nothing to read. */
export const useReadDepositWithdraw = () => {
  const [ask] = useLazyWQuery(GET_DEPOSIT_WITHDRAW);
  return async (id: string | undefined) =>
    id ? (await ask({ variables: { input: { id } } })).data?.deposit_withdraw : undefined;
};
