import { askStock, stockGraphql, type VariablesOf } from '@/core/graphql';

const CALCULATE_PREMIUM = stockGraphql(`
  query insurance_calculate_premium($input: InsuranceCalculatePremiumInput!) {
    insurance_calculate_premium(input: $input)
  }
`);

export type PremiumInput = VariablesOf<typeof CALCULATE_PREMIUM>['input'];

/** In dong; nothing when it is not known. */
export const getInsuranceCalculatePremium = async (input: PremiumInput) => {
  const { data } = await askStock(CALCULATE_PREMIUM, { variables: { input } });
  return data?.insurance_calculate_premium ?? undefined;
};

export const INSURANCE_ISSUE_POLICY = stockGraphql(`
  mutation insurance_issue_policy($input: InsuranceIssuePolicyInput!) {
    insurance_issue_policy(input: $input) {
      status
      error_message
      policy {
        transaction {
          id
          created_at
          updated_at
          user_id
          policy_id
          amount
          status
          payment_method
          transfer_message
          expired_at
          reference_id
          reference_code
          paid_at
          policy_name
        }
      }
    }
  }
`);

export type IssuePolicyInput = VariablesOf<typeof INSURANCE_ISSUE_POLICY>['input'];
