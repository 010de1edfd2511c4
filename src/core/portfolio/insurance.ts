import { stockGraphql, useLazyStockQuery } from '../graphql';
import { useAppSelector } from '../state';

const GET_TOTAL_POLICY = stockGraphql(`
  query insurance_total_policy_activated {
    insurance_total_policy_activated
  }
`);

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

/** How many active insurance policies the customer has; 0, and not known, until the server has answered. */
export const useTotalInsurancePolicy = () => {
  const [fetchTotalInsurancePolicy, { data }] = useLazyStockQuery(GET_TOTAL_POLICY);
  const total = data?.insurance_total_policy_activated ?? undefined;
  return { totalInsurancePolicy: total ?? 0, isKnown: total !== undefined, fetchTotalInsurancePolicy };
};

/** Whether insurance is open to this customer. */
export const useInsuranceWhiteList = () => ({
  insuranceAccesibility: useAppSelector((state) => state.insurance.insuranceAccesibility),
});

/** The customer's insurance payments, the newest first. */
export const useInsuranceVehiclePolicyTransactions = () => {
  const [getInsuranceVehiclePolicyTransactions, { data, loading }] = useLazyStockQuery(GET_TRANSACTIONS, {
    variables: { reverse: true, sort_keys: 'CREATED_AT' },
  });
  const insuranceVehiclePolicies = data?.insurance_transactions?.nodes ?? [];
  return { getInsuranceVehiclePolicyTransactions, data, loading, insuranceVehiclePolicies };
};
