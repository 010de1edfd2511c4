// What insurance is sold. It stays on the phone: lists of plans never wait for the server.
import { useMemo } from 'react';
import { askStock, stockGraphql } from '../graphql';
import { store, useAppSelector } from '../state';
import {
  updateInsurancePolicyTypes,
  updateInsuranceVehiclePolicyPlans,
  type InsuranceInsurerPlan,
  type InsuranceVehiclePolicyPlan,
} from '../state/slices/insurance';
import i18n from '../texts';

const POLICY_TYPE_FIELDS = `
  id
  created_at
  updated_at
  name
  code
  icon
  status
`;

export const INSURANCE_PLAN_QUERY = `
  id
  created_at
  updated_at
  type_id
  name
  description
  status
  insurers {
    insurer_id
    premium
    insurer {
      id
      created_at
      updated_at
      code
      name
      status
      description
      logo
    }
  }
  policy_type {
    ${POLICY_TYPE_FIELDS}
  }
`;

const GET_POLICY_TYPES = stockGraphql(`
  query insurancePolicyTypes {
    insurance_policy_types {
      ${POLICY_TYPE_FIELDS}
    }
  }
`);

const GET_PLANS = stockGraphql(`
  query insurance_policy_plans($input: InsurancePolicyPlansInput) {
    insurance_policy_plans(input: $input) {
      ${INSURANCE_PLAN_QUERY}
    }
  }
`);

/** Nothing when they can't be read. */
const getInsurancePolicyTypes = async () => {
  const { data } = await askStock(GET_POLICY_TYPES);
  const types = data?.insurance_policy_types;
  if (types?.length) store.dispatch(updateInsurancePolicyTypes(types));
  return types ?? undefined;
};

/** Answers whether they were read. A server may leave out an empty list: not every type has plans. */
const readInsuranceVehiclePolicyPlans = async (type_id: string) => {
  const { data, error } = await askStock(GET_PLANS, { variables: { input: { type_id } } });
  const plans = data?.insurance_policy_plans;
  if (plans?.length) store.dispatch(updateInsuranceVehiclePolicyPlans(plans));
  return !error;
};

/** In which language the plans were read; nothing before that. */
let language: string | undefined;

/** Loads what is sold; answers whether all of it was read. */
export const fetchInsuranceData = async () => {
  const asked = i18n.language;
  const types = await getInsurancePolicyTypes();
  const answers = await Promise.all((types ?? []).map(({ id }) => readInsuranceVehiclePolicyPlans(id)));
  const isRead = !!types && answers.every(Boolean);
  if (isRead) language = asked;
  return isRead;
};

/** The plans are there since the sign-in, unless that failed or the language is another one now. */
export const readMissingPlans = async () =>
  language === i18n.language || (await fetchInsuranceData()) || undefined;

/** One plan as one insurer offers it. */
export interface InsurancePlanOffer extends InsuranceVehiclePolicyPlan {
  insurerPlan: InsuranceInsurerPlan;
}

export const getInsurancePolicyExtractInsurer = (
  plans: Record<string, InsuranceVehiclePolicyPlan>,
): InsurancePlanOffer[] =>
  Object.values(plans).flatMap((plan) =>
    (plan.insurers ?? []).map((insurerPlan) => ({ ...plan, insurerPlan })),
  );

/** Every offer that the phone knows. */
export const useInsuranceVehiclePolicyPlans = () => {
  const plans = useAppSelector(({ insurance }) => insurance.insuranceVehiclePolicyPlanMap);
  return useMemo(() => getInsurancePolicyExtractInsurer(plans), [plans]);
};
