import { askStock, stockGraphql, type ResultOf } from '@/core/graphql';
import { INSURANCE_PLAN_QUERY } from '@/core/insurance';

const INSURANCE_POLICY_QUERY = `
  id
  created_at
  updated_at
  user_id
  plan_id
  insurer_id
  policy_number
  serial_number
  premium
  document_url
  status
  email
  effected_at
  expired_at
  extra_info_list {
    id
    created_at
    updated_at
    code
    value
    data_type
    metadata_value
  }
  plan {
    ${INSURANCE_PLAN_QUERY}
  }
`;

const GET_POLICIES = stockGraphql(`
  query insurance_policies(
    $after: String
    $before: String
    $first: Int
    $last: Int
    $reverse: Boolean
    $sort_keys: InsurancePolicySortKeys
    $query: String
  ) {
    insurance_policies(
      after: $after
      before: $before
      first: $first
      last: $last
      reverse: $reverse
      sort_keys: $sort_keys
      query: $query
    ) {
      nodes {
        ${INSURANCE_POLICY_QUERY}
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

export const InsurancePolicyStatus = {
  NEW: 'NEW',
  /** Paid, and not issued yet. */
  PROCESSING: 'PROCESSING',
  /** Issued. */
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  /** The cover has ended. */
  EXPIRED: 'EXPIRED',
  CANCELLED: 'CANCELLED',
} as const;

/** What customers call their certificates: no policy that was never paid. */
const CERTIFICATES = 'status:SUCCESS,PROCESSING,EXPIRED,CANCELLED';

/** The customer's certificates, the newest first; nothing when they can't be read. */
export const getInsurancePolicies = async (after?: string) => {
  const variables = { after, query: CERTIFICATES, reverse: true, sort_keys: 'CREATED_AT' } as const;
  const { data } = await askStock(GET_POLICIES, { variables });
  return data?.insurance_policies ?? undefined;
};

const GET_POLICY = stockGraphql(`
  query insurance_policy($policy_id: ID!) {
    insurance_policy(policy_id: $policy_id) {
      ... on InsurancePolicy {
        ${INSURANCE_POLICY_QUERY}
        transaction {
          id
        }
      }
      ... on InsurancePolicyNotFoundError {
        error_message
      }
    }
  }
`);

/** Nothing when it can't be read, or is not the customer's. */
export const getInsurancePolicy = async (policy_id: string) => {
  const { data } = await askStock(GET_POLICY, { variables: { policy_id } });
  const found = data?.insurance_policy;
  return found && 'id' in found ? found : undefined;
};

type Found = NonNullable<ResultOf<typeof GET_POLICY>['insurance_policy']>;
export type InsurancePolicy = Omit<Extract<Found, { id: string }>, 'transaction'> & {
  transaction?: { id: string } | null;
};
export type InsurancePolicyExtraInfo = NonNullable<InsurancePolicy['extra_info_list']>[number];
export type InsurancePolicyExtraInfoCode = NonNullable<InsurancePolicyExtraInfo['code']>;

/** What the customer said under a code when the policy was bought. */
export const getExtraDataByCode = (
  items: readonly InsurancePolicyExtraInfo[] | null | undefined,
  code: InsurancePolicyExtraInfoCode,
) => items?.find((item) => item.code === code) ?? null;
