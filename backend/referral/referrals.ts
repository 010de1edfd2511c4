// Who brought whom, and what it earns. Rewards follow the friend's first investment and are paid when somebody looks.
import type { Customer } from '../frame/customer.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { fullNameOf } from '../gifts/gifts.ts';
import { wordsIfLeft } from '../identity/accounts.ts';
import { savedAt } from '../group-saving/deposits.ts';
import { savedInGroups } from '../group-saving/balances.ts';
import { allSavings } from '../savings/balances.ts';
import { hasSavedBefore } from '../savings/eligibility.ts';
import { packagesOf } from '../savings/flexible.ts';
import { ordersOf } from '../savings/orders.ts';
import { MIN_DEPOSIT } from '../savings/products.ts';
import { endReward, grantReward } from '../savings/rewards.ts';

interface Step {
  /** Days after the friend's first investment. */
  afterDays: number;
  /** In dong. */
  amount: number;
}

const REFERRER_PLAN: Step[] = [
  { afterDays: 7, amount: 50_000 },
  { afterDays: 37, amount: 50_000 },
];
const REFEREE_PLAN: Step[] = [{ afterDays: 7, amount: 50_000 }];

export const SCHEME_ID = 'friends-2024';

interface Payment {
  to: Customer;
  reason: string;
  amount: number;
  /** Nothing until the friend has invested. */
  dueAt?: number;
  paidAt?: number;
}

export interface Referral {
  referrer: Customer;
  referee: Customer;
  createdAt: number;
  toReferrer: Payment[];
  toReferee: Payment[];
  /** Since when the friend counts. */
  investedAt?: number;
  /** Has saved too little so far, or is still to be verified. */
  isAwaited?: boolean;
  failedAt?: number;
  notes?: string;
}

const referralsByReferee = defineState('referral.referrals', () => new Map<string, Referral>());

const planned = (plan: Step[], to: Customer, reason: string): Payment[] =>
  plan.map(({ amount }) => ({ to, reason, amount }));

export const addReferral = (store: Store, referrer: Customer, referee: Customer) =>
  referralsByReferee(store).set(referee.id, {
    referrer,
    referee,
    createdAt: store.clock.now(),
    toReferrer: planned(REFERRER_PLAN, referrer, 'referral_reward'),
    toReferee: planned(REFEREE_PLAN, referee, 'referee_reward'),
  });

export const whoBrought = (store: Store, customerId: string) =>
  referralsByReferee(store).get(customerId)?.referrer;

/** Whether somebody is here thanks to a customer, if only by way of friends: they can't bring each other. */
export const hasBrought = (store: Store, customerId: string, friendId: string) => {
  const seen = new Set<string>();
  let id: string | undefined = friendId;
  while (id && !seen.has(id)) {
    seen.add(id);
    id = whoBrought(store, id)?.id;
    if (id === customerId) return true;
  }
  return false;
};

/** Money of a fund or a partner that was moved into flexible savings is saved, too. */
const firstInvestedAt = (store: Store, customerId: string) => {
  const orders = ordersOf(store, customerId).flatMap(({ activeAt }) => activeAt ?? []);
  const packages = packagesOf(store, customerId).map(({ startedAt }) => startedAt);
  const starts = [...orders, ...packages, ...savedAt(store, customerId)];
  return starts.length > 0 ? Math.min(...starts) : undefined;
};

/** A friend counts who is verified and has saved as much as a first deposit takes, whichever way it came. */
const noteInvestment = (store: Store, referral: Referral) => {
  const { id, kyc } = referral.referee;
  const first = firstInvestedAt(store, id);
  if (referral.investedAt !== undefined || first === undefined) return;
  const saved = allSavings(store, id) + savedInGroups(store, id);
  if (kyc?.status !== 'approved' || saved < MIN_DEPOSIT) referral.isAwaited = true;
  else referral.investedAt = referral.isAwaited ? store.clock.now() : first;
};

/** Nobody is brought twice, and whoever has left brings nothing that is still to come. */
const isOver = (store: Store, { referee, toReferrer }: Referral) =>
  hasSavedBefore(store, referee.id) ||
  (referee.status === 'deactivated' && toReferrer.some(({ paidAt }) => !paidAt));

export const failReferral = (store: Store, refereeId: string, notes?: string) => {
  const referral = referralsByReferee(store).get(refereeId);
  if (referral) Object.assign(referral, { failedAt: store.clock.now(), notes });
};

const schedule = (payments: Payment[], plan: Step[], start: number) =>
  payments.forEach((payment, index) => {
    payment.dueAt = start + (plan[index]?.afterDays ?? 0) * DAY;
  });

/** Pays what has fallen due since the last look, the oldest first, then ends what was not spent in time. */
export const settleRewards = (store: Store) => {
  const referrals = [...referralsByReferee(store).values()];
  for (const referral of referrals) {
    const { referrer, referee, toReferrer, toReferee, failedAt } = referral;
    const isCheat = [referrer, referee].some(({ status }) => status === 'cheating');
    if (!failedAt && (isCheat || isOver(store, referral))) failReferral(store, referee.id);
    noteInvestment(store, referral);
    if (referral.investedAt === undefined) continue;
    schedule(toReferrer, REFERRER_PLAN, referral.investedAt);
    schedule(toReferee, REFEREE_PLAN, referral.investedAt);
  }
  const due = referrals
    .filter(({ failedAt, investedAt }) => !failedAt && investedAt !== undefined)
    .flatMap(({ referrer, referee, toReferrer, toReferee }) => [
      ...toReferrer.map((payment) => ({ payment, friend: fullNameOf(referee) })),
      ...toReferee.map((payment) => ({ payment, friend: wordsIfLeft(referrer) ?? fullNameOf(referrer) })),
    ])
    .filter(
      ({ payment: { to, dueAt, paidAt } }) =>
        to.status !== 'deactivated' && !paidAt && dueAt !== undefined && dueAt <= store.clock.now(),
    )
    .toSorted((a, b) => (a.payment.dueAt ?? 0) - (b.payment.dueAt ?? 0));
  for (const { payment, friend } of due) {
    const { to, amount, reason, dueAt: at } = payment;
    payment.paidAt = at;
    grantReward(store, to, amount, { reason, at, friend });
  }
  for (const customer of store.customers.values()) endReward(store, customer);
};

/** Those whom a customer has brought, the latest first. */
export const referralsBy = (store: Store, referrerId: string) =>
  [...referralsByReferee(store).values()]
    .filter(({ referrer }) => referrer.id === referrerId)
    .toSorted((a, b) => b.createdAt - a.createdAt);

/** What somebody who was brought here still gets for it. */
export const nextRefereeReward = (store: Store, refereeId: string) => {
  const referral = referralsByReferee(store).get(refereeId);
  const next = referral?.failedAt ? undefined : referral?.toReferee.find(({ paidAt }) => !paidAt);
  return referral && next && { referrer: referral.referrer, ...next };
};
