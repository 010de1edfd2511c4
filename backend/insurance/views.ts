// The catalogue and the customer's policies as the app reads them, in its language.
import type { Context } from '../frame/context.ts';
import { address } from '../frame/links.ts';
import type {
  InsurancePolicy,
  InsurancePolicyType,
  InsuranceTransaction,
  InsuranceVehiclePolicyPlan,
} from '../schema/generated/stock.d.ts';
import { findChoice, type Choice, type Code } from './choices.ts';
import { endedPlans, findInsurer, findPlan, type MOTOR, type Plan } from './plans.ts';
import { payBy, paymentStatusOf, statusOf, type Policy } from './policies.ts';

const CREATED_AT = '2026-01-01T00:00:00.000Z';
/**
 * One fixed moment for catalogue entries, which have no dates of their own; policies and
 * transactions use their own times instead.
 */
export const SINCE_THE_START = { created_at: CREATED_AT, updated_at: CREATED_AT };

/**
 * Takes milliseconds since the epoch, so 0 gives 1970-01-01T00:00:00.000Z; a value that is no
 * valid time makes toISOString throw.
 */
const time = (at: number) => new Date(at).toISOString();

export const toPolicyType = (
  { id, code, name, icon }: typeof MOTOR,
  { language }: Context,
): InsurancePolicyType => ({
  ...SINCE_THE_START,
  id,
  code,
  name: name[language],
  icon,
  status: 'ACTIVE',
});

/**
 * An insurer's premium is the plan's base price plus that insurer's extra: from 400000 with extra
 * 50000 gives 450000. The points travel as JSON text in description, so a reader has to parse
 * them. An ended plan is still rendered, as INACTIVE, which lets policies bought on it show their
 * plan.
 */
export const toPlan = (plan: Plan, context: Context): InsuranceVehiclePolicyPlan => ({
  ...SINCE_THE_START,
  id: plan.id,
  type_id: plan.type.id,
  name: plan.name[context.language],
  description: JSON.stringify(plan.points[context.language]),
  status: endedPlans(context.store).has(plan.id) ? 'INACTIVE' : 'ACTIVE',
  insurers: plan.offers.map(({ insurerId, extra }) => {
    // An insurer that is not found leaves code and name null, but the offer and its premium stay
    // in the list.
    const insurer = findInsurer(insurerId);
    return {
      insurer_id: insurerId,
      premium: plan.from + extra,
      insurer: {
        ...SINCE_THE_START,
        id: insurerId,
        code: insurer?.code ?? null,
        name: insurer?.name[context.language] ?? null,
        status: 'ACTIVE',
        description: null,
        logo: null,
      },
    };
  }),
  policy_type: toPolicyType(plan.type, context),
});

/**
 * Codes whose answer refers to a listed choice instead of being free text. The list is typed as
 * strings so that includes accepts any code, while satisfies still has the compiler check the
 * spelling.
 */
const CHOICES: string[] = [
  'VEHICLE_INSURANCE_AUTO_USAGE_PURPOSE',
  'VEHICLE_INSURANCE_AUTO_TYPE',
  'VEHICLE_INSURANCE_AUTO_SLOT',
  'VEHICLE_INSURANCE_MOTOR_TYPE',
] satisfies Code[];

/**
 * The resolvers compare incoming ids with this result, so both sides must build it here:
 * COMMON_ADDRESS becomes extra-info-common_address.
 */
export const extraInfoId = (code: Code) => `extra-info-${code.toLowerCase()}`;

export const toExtraInfo = (code: Code) => ({
  ...SINCE_THE_START,
  id: extraInfoId(code),
  code,
  data_type: CHOICES.includes(code) ? ('METADATA' as const) : ('STRING' as const),
});

export const toMetadata = ({ id, code, parentId, name }: Choice, { language }: Context) => ({
  id,
  extra_info_id: extraInfoId(code),
  parent_id: parentId,
  name: name[language],
});

/**
 * The last change is the failure if there was one, else the payment, else the creation. A policy
 * paid and later failed therefore shows the failure time as updated_at and keeps its paid_at.
 */
export const toTransaction = (policy: Policy, { language }: Context): InsuranceTransaction => ({
  id: policy.transactionId,
  created_at: time(policy.createdAt),
  updated_at: time(policy.failedAt ?? policy.paidAt ?? policy.createdAt),
  user_id: policy.customerId,
  policy_id: policy.id,
  policy_name: findPlan(policy.planId)?.name[language] ?? null,
  amount: policy.premium,
  status: paymentStatusOf(policy),
  payment_method: policy.paymentMethod,
  transfer_message: policy.content,
  expired_at: time(payBy(policy)),
  reference_id: null,
  reference_code: null,
  paid_at: policy.paidAt ? time(policy.paidAt) : null,
});

/**
 * Until the policy has a number, both policy_number and serial_number are null; after that the
 * serial is the last six characters of the id, so an id ending in 00123456 gives 123456.
 */
export const toPolicy = (policy: Policy, context: Context): InsurancePolicy => {
  const plan = findPlan(policy.planId);
  const created = { created_at: time(policy.createdAt), updated_at: time(policy.createdAt) };
  return {
    ...created,
    id: policy.id,
    user_id: policy.customerId,
    plan_id: policy.planId,
    insurer_id: policy.insurerId,
    policy_number: policy.number ?? null,
    serial_number: policy.number ? policy.id.slice(-6) : null,
    premium: policy.premium,
    document_url: address(policy.document, context) ?? null,
    status: statusOf(context.store, policy),
    email: policy.email,
    effected_at: time(policy.startsAt),
    expired_at: time(policy.endsAt),
    extra_info_list: Object.entries(policy.answers).map(([name, value]) => {
      // The cast checks nothing at run time: a key outside the choice codes simply comes out as
      // STRING.
      const { data_type, code } = toExtraInfo(name as Code);
      // Only choice answers are looked up; for free text, or a value that matches no choice,
      // metadata_value is null and value still carries the raw answer.
      const chosen = data_type === 'METADATA' ? findChoice(value) : undefined;
      return {
        ...created,
        id: `${policy.id}-${code.toLowerCase()}`,
        code,
        value,
        data_type,
        metadata_value: chosen?.name[context.language] ?? null,
      };
    }),
    plan: plan ? toPlan(plan, context) : null,
    transaction: toTransaction(policy, context),
  };
};
