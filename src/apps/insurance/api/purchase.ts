import { askStock, mustRead, sendOnce, stockGraphql, tellStock, type VariablesOf } from '@/core/graphql';
import { getInsuranceVehiclePolicyTransactions, type InsuranceTransaction } from '@/core/insurance';
import { getExtraDataByCode, getInsurancePolicy, type InsurancePolicy } from './policies';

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

const INSURANCE_ISSUE_POLICY = stockGraphql(`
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

/** What the server has answered: a payment, or why there is none. */
interface Issued {
  transaction?: InsuranceTransaction;
  refusal?: string;
}

const chassisOf = (policy: InsurancePolicy) =>
  getExtraDataByCode(policy.extra_info_list, 'VEHICLE_INSURANCE_VIN_NUMBER')?.value;

/** Buys a policy for a vehicle, which its chassis names, at this price. */
export const issuePolicy = (
  input: IssuePolicyInput,
  { amount, chassis }: { amount: number; chassis: string },
) =>
  sendOnce<Issued>(
    async (context) => {
      const { data, error } = await tellStock(INSURANCE_ISSUE_POLICY, { input }, context);
      if (error) throw error;
      const { error_message, policy } = data?.insurance_issue_policy ?? {};
      if (error_message) return { refusal: error_message };
      return policy?.transaction ? { transaction: policy.transaction } : undefined;
    },
    async (isNew) => {
      const page = mustRead(await getInsuranceVehiclePolicyTransactions({ first: 5 }));
      const latest = (page.nodes ?? []).filter(
        (one) =>
          one.payment_method === input.payment_method &&
          one.amount === amount &&
          isNew(one.created_at, one.id),
      );
      // Another vehicle that was insured just before may cost the same.
      const policies = await Promise.all(latest.map((one) => getInsurancePolicy(one.policy_id ?? '')));
      const transaction = latest.find((_, index) => chassisOf(mustRead(policies[index])) === chassis);
      return transaction && { transaction };
    },
    {
      idsOf: ({ transaction }) => [transaction?.id],
      // Where no other day is chosen, the cover begins a day after the press.
      beside: ['effected_at'],
    },
  );
