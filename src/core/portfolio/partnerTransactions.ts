import { stockGraphql, useLazyStockQuery, type ResultOf, type VariablesOf } from '../graphql';

const GET_KAFI_ACCOUNT_TRANSACTIONS = stockGraphql(`
  query savings_transactions(
    $after: String
    $before: String
    $first: Int
    $last: Int
    $reverse: Boolean
    $sort_keys: SavingsTransactionSortKeys
    $query: String
  ) {
    savings_transactions(
      after: $after
      before: $before
      first: $first
      last: $last
      reverse: $reverse
      sort_keys: $sort_keys
      query: $query
    ) {
      nodes {
        id
        created_at
        updated_at
        amount
        initial_amount
        status
        type
        transfer_message
        deposited_at
        contract {
          id
          available_amount
          maturity_date
          product {
            name
          }
        }
      }
      page_info {
        end_cursor
        has_next_page
      }
    }
  }
`);

type Transactions = NonNullable<ResultOf<typeof GET_KAFI_ACCOUNT_TRANSACTIONS>['savings_transactions']>;
/** Money on its way into or out of a contract at the savings partner. */
export type KafiTransaction = NonNullable<Transactions['nodes']>[number];

const NONE: KafiTransaction[] = [];

/** The customer's transactions at the savings partner, the newest first. */
export const useKafiTransactions = () => {
  const [load, { data, loading }] = useLazyStockQuery(GET_KAFI_ACCOUNT_TRANSACTIONS);
  const getKafiAccountTransactions = ({
    first = 10,
    ...rest
  }: VariablesOf<typeof GET_KAFI_ACCOUNT_TRANSACTIONS>) =>
    load({ variables: { first, reverse: true, sort_keys: 'CREATED_AT', ...rest } });
  const { nodes, page_info: pageInfo } = data?.savings_transactions ?? {};
  return { getKafiAccountTransactions, transactions: nodes ?? NONE, pageInfo, loading };
};
