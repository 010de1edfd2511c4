import { askStock, stockGraphql, type ResultOf, type VariablesOf } from '../graphql';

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
          ... on SavingsContract {
            id
            available_amount
            maturity_date
            product {
              name
            }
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
export type SavingsTransaction = NonNullable<Transactions['nodes']>[number];

/** The unpaid contracts and deposits, as far as a query can tell. */
const UNPAID = 'type:OPEN,DEPOSIT status:NEW,PENDING';

type Wanted = Omit<VariablesOf<typeof GET_KAFI_ACCOUNT_TRANSACTIONS>, 'reverse' | 'sort_keys'>;

/** The customer's transactions at the savings partner, the newest first; nothing when they can't be read. */
export const getKafiAccountTransactions = async ({ first = 10, ...wanted }: Wanted) => {
  const { data } = await askStock(GET_KAFI_ACCOUNT_TRANSACTIONS, {
    variables: { first, reverse: true, sort_keys: 'CREATED_AT', ...wanted },
  });
  return data?.savings_transactions ?? undefined;
};

/** Money that has arrived is not asked for again. */
export const isUnpaid = ({
  type,
  status,
  deposited_at,
}: Pick<SavingsTransaction, 'type' | 'status' | 'deposited_at'>) =>
  (type === 'OPEN' || type === 'DEPOSIT') && (status === 'NEW' || status === 'PENDING') && !deposited_at;

/** What the customer still has to pay. */
export const getKafiPendingTransactions = async (wanted: Pick<Wanted, 'first' | 'after'>) => {
  const page = await getKafiAccountTransactions({ ...wanted, query: UNPAID });
  return page && { ...page, nodes: page.nodes?.filter(isUnpaid) ?? [] };
};
