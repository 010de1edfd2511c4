import { askStock, stockGraphql, useLazyStockQuery, type ResultOf } from '../graphql';

const TRANSACTION_FIELDS = `
  id
  created_at
  updated_at
  user_id
  policy_id
  policy_name
  amount
  status
  payment_method
  transfer_message
  reference_id
  reference_code
  paid_at
`;

const GET_TRANSACTIONS = stockGraphql(`
  query insurance_transactions(
    $after: String
    $before: String
    $first: Int
    $last: Int
    $reverse: Boolean
    $sort_keys: InsurancePolicySortKeys
    $query: String
  ) {
    insurance_transactions(
      after: $after
      before: $before
      first: $first
      last: $last
      reverse: $reverse
      sort_keys: $sort_keys
      query: $query
    ) {
      nodes {
        ${TRANSACTION_FIELDS}
      }
      page_info {
        start_cursor
        end_cursor
        has_next_page
        has_previous_page
      }
    }
  }
`);

type Transactions = NonNullable<ResultOf<typeof GET_TRANSACTIONS>['insurance_transactions']>;
/** The payment of a premium. */
export type InsuranceTransaction = NonNullable<Transactions['nodes']>[number];

export const InsuranceTransactionStatus = {
  PENDING: 'PENDING',
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
} as const;

export const InsuranceTransactionPaymentMethod = {
  BANK_TRANSFER: 'BANK_TRANSFER',
  FLEXIBLE_SAVINGS: 'FLEXIBLE_SAVINGS',
} as const;

interface Wanted {
  after?: string;
  /** For instance "status:PENDING". */
  query?: string;
  first?: number;
}

/** The customer's payments, the newest first; nothing when they can't be read. */
export const getInsuranceVehiclePolicyTransactions = async (wanted: Wanted = {}) => {
  const variables = { reverse: true, sort_keys: 'CREATED_AT', ...wanted } as const;
  const { data } = await askStock(GET_TRANSACTIONS, { variables });
  return data?.insurance_transactions ?? undefined;
};

const GET_TRANSACTION = stockGraphql(`
  query insurance_transaction($transaction_id: ID!) {
    insurance_transaction(transaction_id: $transaction_id) {
      ... on InsuranceTransaction {
        ${TRANSACTION_FIELDS}
      }
      ... on InsuranceTransactionNotFoundError {
        error_message
      }
    }
  }
`);

/** Nothing when it can't be read, or is not the customer's. */
export const getInsuranceTransaction = async (transaction_id: string) => {
  const { data } = await askStock(GET_TRANSACTION, { variables: { transaction_id } });
  const found = data?.insurance_transaction;
  return found && 'id' in found ? found : undefined;
};

/** Whether the customer still has to send the money. */
export const isToBeTransferred = ({
  status,
  payment_method,
}: Pick<InsuranceTransaction, 'status' | 'payment_method'>) =>
  status === InsuranceTransactionStatus.PENDING &&
  payment_method === InsuranceTransactionPaymentMethod.BANK_TRANSFER;

const GET_TOTAL_POLICY = stockGraphql(`
  query insurance_total_policy_activated {
    insurance_total_policy_activated
  }
`);

/** How many active insurance policies the customer has; 0, and not known, until the server has answered. */
export const useTotalInsurancePolicy = () => {
  const [fetchTotalInsurancePolicy, { data }] = useLazyStockQuery(GET_TOTAL_POLICY);
  const total = data?.insurance_total_policy_activated ?? undefined;
  return { totalInsurancePolicy: total ?? 0, isKnown: total !== undefined, fetchTotalInsurancePolicy };
};
