import { askStock, stockGraphql, type ResultOf } from '@/core/graphql';

const GET_KAFI_ACCOUNT_TRANSACTION = stockGraphql(`
  query savings_transaction($transactionId: ID!) {
    savings_transaction(transactionId: $transactionId) {
      ... on SavingsTransaction {
        id
        created_at
        updated_at
        initial_amount
        amount
        status
        type
        transfer_message
        deposited_at
        receive_method
        tax
        profit
        contract {
          ... on SavingsContract {
            id
            code
            product {
              name
            }
            maturity_date
          }
        }
      }
    }
  }
`);

export type SavingsTransactionDetail = NonNullable<
  ResultOf<typeof GET_KAFI_ACCOUNT_TRANSACTION>['savings_transaction']
>;

/** Nothing when it can't be read, or is not the customer's. */
export const getKafiAccountTransaction = async (transactionId: string) => {
  const { data } = await askStock(GET_KAFI_ACCOUNT_TRANSACTION, { variables: { transactionId } });
  return data?.savings_transaction?.id ? data.savings_transaction : undefined;
};
