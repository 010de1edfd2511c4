/*
 * Answers the insurance queries and the one mutation. Catalogue queries filter the lists of types,
 * plans, brands and choices, and the views turn the matches into schema objects in the request's
 * language. Policy and transaction queries start from the caller's own policies; a transaction is
 * no record of its own but another view of a policy. Issuing fills in defaults, calls issuePolicy
 * and shows the result through the same view as reading.
 */
import { connectionOf } from '../frame/connections.ts';
import { callerOf, type Context } from '../frame/context.ts';
import type { Resolvers } from '../frame/domain.ts';
import { reply } from '../frame/errors.ts';
import type {
  InsurancePolicyExtraInfoInput,
  InsuranceVehicleMetadata,
  QueryInsurance_PoliciesArgs,
} from '../schema/generated/stock.d.ts';
import { BRANDS, CHOICES, type Code } from './choices.ts';
import { findPlan, plansOnSale, POLICY_TYPES, premiumOf, type Answers } from './plans.ts';
import { issuePolicy, paymentStatusOf, policiesOf, statusOf, type Policy } from './policies.ts';
import {
  extraInfoId,
  SINCE_THE_START,
  toExtraInfo,
  toMetadata,
  toPlan,
  toPolicy,
  toPolicyType,
  toTransaction,
} from './views.ts';

/**
 * Keys the values by code. A missing list gives an empty record, a null value becomes an empty
 * string, and of two entries with one code the later wins.
 */
const answersOf = (list: InsurancePolicyExtraInfoInput[] | null | undefined): Answers =>
  Object.fromEntries((list ?? []).map(({ code, value }) => [code, value ?? '']));

/**
 * Lookups by id search this list, so another customer's id gets the same not-found answer as an
 * unknown one.
 */
const ownPolicies = (context: Context) => policiesOf(context.store, callerOf(context).id);

/** Vehicles' kinds and makes, as plain lists. */
const VEHICLES: Record<string, Code> = {
  AUTO_TYPE: 'VEHICLE_INSURANCE_AUTO_TYPE',
  AUTO_USAGE_PURPOSE: 'VEHICLE_INSURANCE_AUTO_USAGE_PURPOSE',
  AUTO_SLOT: 'VEHICLE_INSURANCE_AUTO_SLOT',
  MOTOR_TYPE: 'VEHICLE_INSURANCE_MOTOR_TYPE',
};

const PAGE = 20;

const pageOf = <Node>(
  context: Context,
  args: Partial<QueryInsurance_PoliciesArgs>,
  toNode: (policy: Policy, context: Context) => Node,
  fields: (policy: Policy) => Record<string, string>,
) => {
  // The default page applies only without last: with last 5 and no first, first stays undefined,
  // so no limit of 20 from the start joins a request for the end.
  const first = args.last ? args.first : (args.first ?? PAGE);
  const { nodes, page_info } = connectionOf(ownPolicies(context), { ...args, first }, fields);
  return { nodes: nodes.map((policy) => toNode(policy, context)), page_info };
};

export const resolvers: Resolvers<'stock'> = {
  InsuranceTransactionResult: {
    // The error object carries only error_message, so the presence of an id tells the two apart.
    __resolveType: (one) => ('id' in one ? 'InsuranceTransaction' : 'InsuranceTransactionNotFoundError'),
  },
  InsurancePolicyResult: {
    __resolveType: (one) => ('id' in one ? 'InsurancePolicy' : 'InsurancePolicyNotFoundError'),
  },
  Query: {
    insurance_policy_types: (_, __, context) => POLICY_TYPES.map((type) => toPolicyType(type, context)),
    insurance_vehicle_metadata: (_, { type, parent_id }, { language }) => {
      // Only the two brand types have brands, and VEHICLES has no entry for them, so at most one
      // of the two sources below yields anything.
      const brands = type === 'AUTO_BRAND' || type === 'MOTOR_BRAND' ? BRANDS[type] : [];
      const listed = [
        ...brands.map((name) => ({ id: `brand-${name.toLowerCase()}`, name, parentId: null })),
        ...CHOICES.filter(({ code }) => code === VEHICLES[type]).map((choice) => ({
          ...choice,
          name: choice.name[language],
        })),
      ];
      // Without parent_id everything listed stays, children included; with one, the brands drop
      // out, as their parentId is null.
      return listed
        .filter(({ parentId }) => !parent_id || parentId === parent_id)
        .map(({ id, name, parentId }): InsuranceVehicleMetadata => ({
          ...SINCE_THE_START,
          id,
          type,
          name,
          status: 'ACTIVE',
          parent_id: parentId,
        }));
    },
    insurance_policy_plans: (_, { input }, context) =>
      plansOnSale(context.store)
        .filter(({ type }) => !input?.type_id || type.id === input.type_id)
        .map((plan) => toPlan(plan, context)),
    // Unlike in the vehicle metadata above, a missing parent_id counts as null here and gives only
    // the choices that have no parent.
    insurance_policy_extra_info_metadata_list: (_, { extra_info_id, parent_id }, context) =>
      CHOICES.filter(
        ({ code, parentId }) => extraInfoId(code) === extra_info_id && parentId === (parent_id ?? null),
      ).map((choice) => toMetadata(choice, context)),
    insurance_policy_plan_policy_extra_info_list: (_, { plan_id, insurer_id }) => {
      const plan = findPlan(plan_id);
      // For an unknown plan the optional chain is undefined, so it ends here too, like an insurer
      // that makes no offer for the plan.
      if (!plan?.offers.some(({ insurerId }) => insurerId === insurer_id)) return [];
      const asked: Code[] = [
        'VEHCILE_INSURANCE_DRIVER_NAME',
        'COMMON_ADDRESS',
        ...plan.type.texts,
        ...plan.type.choices,
        'VEHICLE_INSURANCE_VIN_NUMBER',
        'VEHICLE_INSURANCE_REGISTRATION_PLATE',
        'VEHICLE_INSURANCE_ENGINE_NUMBER',
      ];
      // A code containing PLATE or ENGINE is marked optional: the registration plate and engine
      // number are, the VIN number is not.
      return asked.map((code) => ({
        id: `${plan_id}-${insurer_id}-${code.toLowerCase()}`,
        plan_id,
        insurer_id,
        is_required: !/PLATE|ENGINE/.test(code),
        is_multiple: false,
        extra_info: toExtraInfo(code),
      }));
    },
    insurance_calculate_premium: (_, { input }) => {
      const plan = findPlan(input.plan_id);
      const answers = answersOf(input.extra_info_list);
      // An unknown plan or an undefined premium becomes null, while a premium of 0 stays 0. The
      // term defaults to one year, as it does when issuing.
      return (plan && premiumOf(plan, input.insurer_id, answers, input.duration_year ?? 1)) ?? null;
    },
    insurance_transaction: (_, { transaction_id }, context) => {
      const policy = ownPolicies(context).find(({ transactionId }) => transactionId === transaction_id);
      return policy ? toTransaction(policy, context) : { error_message: 'transaction_not_found' };
    },
    insurance_transactions: (_, args, context) =>
      pageOf(context, args, toTransaction, (policy) => ({
        id: policy.transactionId,
        status: paymentStatusOf(policy),
        payment_method: policy.paymentMethod,
        policy_id: policy.id,
      })),
    insurance_policy: (_, { policy_id }, context) => {
      const policy = ownPolicies(context).find(({ id }) => id === policy_id);
      return policy ? toPolicy(policy, context) : { error_message: 'policy_not_found' };
    },
    insurance_policies: (_, args, context) =>
      pageOf(context, args, toPolicy, (policy) => ({
        id: policy.id,
        status: statusOf(context.store, policy),
        plan_id: policy.planId,
      })),
    insurance_total_policy_activated: (_, __, context) =>
      ownPolicies(context).filter((policy) => statusOf(context.store, policy) === 'SUCCESS').length,
  },
  Mutation: {
    insurance_issue_policy: (_, { input }, context) => {
      const customer = callerOf(context);
      const wish = {
        planId: input.plan_id,
        insurerId: input.insurer_id,
        email: input.email ?? '',
        years: input.duration_year ?? 1,
        start: input.effected_at ?? '',
        isRenewal: input.is_renew ?? false,
        paymentMethod: input.payment_method,
        answers: answersOf(input.extra_info_list),
      };
      return reply(() => ({ policy: toPolicy(issuePolicy(context.store, customer, wish), context) }), {
        policy: null,
      });
    },
  },
};
