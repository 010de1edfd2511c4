// Policies, each with the one payment that buys it. The insurer issues what is paid for; time ends it.
import { sharedFirst } from '../bank/accounts.ts';
import { SENT_AFTER, type AwaitedTransfer } from '../bank/transfers.ts';
import { awaitUntil } from '../bank/unpaid.ts';
import { readDocument } from '../documents/index.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import { randomToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY, midnight, ZONE } from '../frame/workingDays.ts';
import { emailOf } from '../identity/contacts.ts';
import { move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { payFromFlexible } from '../savings/flexible.ts';
import { saveInstead } from '../savings/orders.ts';
import type { Code } from './choices.ts';
import { findPlan, plansOnSale, premiumOf, type Answers, type Plan } from './plans.ts';

/** In seconds. */
const ISSUED_AFTER = 5;

export interface Policy {
  id: string;
  customerId: string;
  planId: string;
  insurerId: string;
  email: string;
  answers: Answers;
  isRenewal: boolean;
  premium: number;
  paymentMethod: 'BANK_TRANSFER' | 'FLEXIBLE_SAVINGS';
  transactionId: string;
  /** What a transfer must say. */
  content: string;
  startsAt: number;
  endsAt: number;
  createdAt: number;
  paidAt?: number;
  failedAt?: number;
  /** When the premium came for a policy that had failed by then. */
  lateAt?: number;
  issuedAt?: number;
  /** The insurer's, once issued. */
  number?: string;
  /** Where the certificate is read: nobody else can guess it. */
  document?: string;
  isWarnedOfEnd?: boolean;
  isToldOfEnd?: boolean;
}

const policies = defineState('insurance.policies', () => [] as Policy[]);

export const allPolicies = (store: Store) => policies(store);
export const policiesOf = (store: Store, customerId: string) =>
  policies(store).filter((policy) => policy.customerId === customerId);

export const payBy = ({ createdAt }: Policy) => awaitUntil(createdAt);

export const paymentStatusOf = ({ paidAt, failedAt }: Policy) => {
  if (failedAt) return 'FAILED';
  return paidAt ? 'SUCCESS' : 'PENDING';
};

export const statusOf = (store: Store, policy: Policy) => {
  if (policy.failedAt) return 'FAILED';
  if (!policy.paidAt) return 'NEW';
  if (!policy.issuedAt) return 'PROCESSING';
  return policy.endsAt <= store.clock.now() ? 'EXPIRED' : 'SUCCESS';
};

/** The books' account of what an insurer has been paid. */
export const accountOf = (insurerId: string) => `insurer:${insurerId}`;

/** The app's calendar ends with this year. */
const LATEST_START = Date.UTC(2101, 0) - ZONE;

/** The last second of so many years, by Vietnam's calendar. */
const endOf = (start: number, years: number) => {
  const date = new Date(start + ZONE);
  date.setUTCFullYear(date.getUTCFullYear() + years);
  return date.getTime() - ZONE - 1000;
};

export interface Wish {
  planId: string;
  insurerId: string;
  email: string;
  years: number;
  /** An ISO date-time. */
  start: string;
  isRenewal: boolean;
  paymentMethod: Policy['paymentMethod'];
  answers: Answers;
}

const COMMON: Code[] = ['VEHCILE_INSURANCE_DRIVER_NAME', 'COMMON_ADDRESS', 'VEHICLE_INSURANCE_VIN_NUMBER'];
const PLATE = 'VEHICLE_INSURANCE_REGISTRATION_PLATE';
const ENGINE = 'VEHICLE_INSURANCE_ENGINE_NUMBER';

const checkAnswers = ({ type }: Plan, answers: Answers) => {
  const isWhole = [...COMMON, ...type.texts].every((code) => answers[code]?.trim());
  if (!isWhole || !(answers[PLATE] ?? answers[ENGINE])?.trim()) refuse('information_missing');
  const known: string[] = [...COMMON, ...type.texts, ...type.choices, PLATE, ENGINE];
  if (!Object.keys(answers).every((code) => known.includes(code))) refuse('choice_not_offered');
};

interface WhiteList {
  apply_only_in_white_list?: boolean;
  members?: string[];
}

/** Insurance may be open to listed customers alone. */
const checkAccess = (store: Store, { id }: Customer) => {
  const list = readDocument<WhiteList>(store, 'realtime/insurance_white_list');
  if (list?.apply_only_in_white_list && list.members?.includes(id) === false) refuse('insurance_not_open');
};

const premiumFor = (store: Store, { planId, insurerId, years, answers }: Wish) => {
  const plan = plansOnSale(store).find(({ id }) => id === planId) ?? refuse('plan_not_on_sale');
  if (!plan.offers.some((offer) => offer.insurerId === insurerId)) refuse('plan_not_on_sale');
  if (!Number.isInteger(years) || years < 1 || years > plan.type.mostYears) refuse('duration_not_offered');
  checkAnswers(plan, answers);
  return premiumOf(plan, insurerId, answers, years) ?? refuse('choice_not_offered');
};

const isSameVehicle = (one: Answers, other: Answers) =>
  one.VEHICLE_INSURANCE_VIN_NUMBER?.trim() === other.VEHICLE_INSURANCE_VIN_NUMBER?.trim();

/** Whether a cover begins with the second after the vehicle's earlier one, as a renewal does. */
const isContinued = (store: Store, customerId: string, answers: Answers, startsAt: number) =>
  policiesOf(store, customerId).some(
    (one) => one.issuedAt && isSameVehicle(one.answers, answers) && one.endsAt + 1000 === startsAt,
  );

/** A vehicle is paid for twice by mistake only: the same cover helps once. */
const sameCovers = (store: Store, wanted: Policy) =>
  policiesOf(store, wanted.customerId).filter(
    (one) =>
      one !== wanted &&
      one.planId === wanted.planId &&
      isSameVehicle(one.answers, wanted.answers) &&
      one.startsAt < wanted.endsAt &&
      one.endsAt > wanted.startsAt,
  );

/** Whoever has also asked for the same cover by transfer need not pay that any more. */
const notePaid = (store: Store, policy: Policy) => {
  policy.paidAt = store.clock.now();
  for (const other of sameCovers(store, policy)) if (!other.paidAt) other.failedAt ??= policy.paidAt;
};

const checkSaver = ({ kyc, confirm_contract }: Customer) => {
  if (kyc?.status !== 'approved') refuse('kyc_required');
  if (!confirm_contract) refuse('contract_required');
};

export const issuePolicy = (store: Store, customer: Customer, wish: Wish): Policy => {
  checkAccess(store, customer);
  const premium = premiumFor(store, wish);
  const now = store.clock.now();
  const startsAt = Date.parse(wish.start);
  const email = emailOf(wish.email) || refuse('invalid_email');
  if (!(startsAt >= now)) refuse('start_in_past');
  // Nobody insures what has just happened.
  if (startsAt < midnight(now) + DAY && !isContinued(store, customer.id, wish.answers, startsAt))
    refuse('start_too_soon');
  if (startsAt >= LATEST_START) refuse('start_too_late');
  const endsAt = endOf(startsAt, wish.years);
  const number = 610_001 + policies(store).length;
  const { years: _years, start: _start, ...wanted } = wish;
  const policy: Policy = {
    ...wanted,
    email,
    id: `policy-${number}`,
    customerId: customer.id,
    premium,
    transactionId: `payment-is${number}`,
    content: `MVLIS${number}`,
    startsAt,
    endsAt,
    createdAt: now,
  };
  if (sameCovers(store, policy).some(({ paidAt }) => paidAt)) refuse('already_insured');
  if (wish.paymentMethod === 'FLEXIBLE_SAVINGS') {
    checkSaver(customer);
    payFromFlexible(store, {
      customerId: customer.id,
      amount: premium,
      to: accountOf(policy.insurerId),
      code: policy.content,
      description: 'saving_withdraw_to_insurance',
    });
    notePaid(store, policy);
  }
  policies(store).push(policy);
  return policy;
};

/** Nothing is insured before it is paid for: a cover that should have begun by then begins now, and is as long. */
const settle = (store: Store, policy: Policy) => {
  const late = Math.max(0, store.clock.now() - policy.startsAt);
  policy.startsAt += late;
  policy.endsAt += late;
  notePaid(store, policy);
};

const tell = (
  store: Store,
  policy: Policy,
  news: 'insured' | 'insurance_unpaid' | 'insurance_ends' | 'insurance_ended',
  at: number,
) =>
  notify(store, policy.customerId, news, {
    amount: policy.premium,
    name: findPlan(policy.planId)?.name,
    day: news === 'insured' ? policy.startsAt : policy.endsAt,
    link: news === 'insurance_unpaid' ? 'insurance' : `insurance/policy-detail/${policy.id}`,
    at,
  });

const issue = (store: Store, policy: Policy) => {
  policy.issuedAt = store.clock.now();
  policy.number = `${policy.insurerId.slice(-3).toUpperCase()}${policy.id.slice(-6)}`;
  policy.document = `/certificates/${randomToken()}.pdf`;
  tell(store, policy, 'insured', policy.issuedAt);
};

const WARNED_BEFORE = 14 * DAY;

/** Whether the same vehicle is covered for longer. */
const isRenewed = (store: Store, { customerId, answers, endsAt }: Policy) =>
  policiesOf(store, customerId).some(
    (one) => isSameVehicle(one.answers, answers) && one.endsAt > endsAt && !!one.paidAt,
  );

const warnOfEnd = (store: Store, policy: Policy) => {
  const at = policy.endsAt - WARNED_BEFORE;
  if (policy.isWarnedOfEnd || at > store.clock.now()) return;
  policy.isWarnedOfEnd = true;
  if (!isRenewed(store, policy)) tell(store, policy, 'insurance_ends', at);
};

/** Ends what nobody has paid for in time, issues what is paid, and says when a cover ends. */
export const followPolicies = (store: Store) => {
  const now = store.clock.now();
  for (const policy of policies(store)) {
    const status = statusOf(store, policy);
    if (status === 'NEW' && payBy(policy) <= now) {
      policy.failedAt = payBy(policy);
      tell(store, policy, 'insurance_unpaid', policy.failedAt);
    }
    if (status === 'PROCESSING' && hasActed(store, 'insurer', policy.paidAt ?? now, ISSUED_AFTER))
      issue(store, policy);
    if (status === 'SUCCESS') warnOfEnd(store, policy);
    if (status === 'EXPIRED' && !policy.isToldOfEnd) {
      policy.isToldOfEnd = true;
      if (!isRenewed(store, policy)) tell(store, policy, 'insurance_ended', policy.endsAt);
    }
  }
};

/** Premiums that are paid and have no policy yet. */
export const heldByInsurers = (store: Store, customerId: string) =>
  policiesOf(store, customerId)
    .filter((policy) => statusOf(store, policy) === 'PROCESSING')
    .reduce((sum, { premium }) => sum + premium, 0);

/** A premium that comes too late is its sender's savings. */
const receive = (store: Store, policy: Policy, memo: string) => {
  const { premium: amount, insurerId, content: code } = policy;
  const customer = store.customers.get(policy.customerId);
  if (policy.failedAt && customer) {
    policy.lateAt = store.clock.now();
    return saveInstead(store, customer, { amount, code });
  }
  move(store, { from: OUTSIDE, to: accountOf(insurerId), amount, memo });
  return settle(store, policy);
};

export const awaitedTransfers = (store: Store): AwaitedTransfer[] =>
  policies(store)
    .filter(({ paidAt, lateAt }) => !paidAt && !lateAt)
    .map((policy) => ({
      id: policy.transactionId,
      customerId: policy.customerId,
      accountNumbers: sharedFirst(store.customers.get(policy.customerId)),
      amount: policy.premium,
      content: policy.content,
      sentAt: policy.createdAt + SENT_AFTER,
      endedAt: policy.failedAt,
      receive: ({ content }) => receive(store, policy, content),
    }));
