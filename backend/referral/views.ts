// Referrals and rewards as the app reads them.
import type { Customer } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { withoutOurName } from '../identity/ourNames.ts';
import { OUTSIDE, readBooks, type Move } from '../ledger/ledger.ts';
import { accounts } from '../savings/accounts.ts';
import type { Referral } from './referrals.ts';

/**
 * Only undefined gives null, so a time of 0 would still become a date.
 */
const toDate = (at: number | undefined) => (at === undefined ? null : new Date(at).toISOString());

/**
 * The last name comes first, as Vietnamese names are written. Trimming drops the space that an
 * empty half leaves.
 */
export const fullNameOf = ({ last_name, first_name }: Customer) =>
  withoutOurName(`${last_name} ${first_name}`.trim());

/**
 * The order of the checks decides: payments come before a failure, so a referral that failed after
 * one of two rewards was paid is PARTIAL_FULFILLED, not FAILED. Without payment or failure, the
 * first reward's due time tells PENDING from NEW.
 */
const statusOf = ({ toReferrer, failedAt }: Referral) => {
  const paid = toReferrer.filter(({ paidAt }) => paidAt).length;
  if (paid === toReferrer.length) return 'FULFILLED';
  if (paid > 0) return 'PARTIAL_FULFILLED';
  if (failedAt) return 'FAILED';
  return toReferrer[0]?.dueAt === undefined ? 'NEW' : 'PENDING';
};

const toReferee = (referee: Customer) => ({
  id: referee.id,
  fullName: fullNameOf(referee),
  phone: referee.phone,
  // Whoever reminds a friend calls, and writes only to one without a phone number.
  email: referee.phone ? null : referee.email,
  avatar: referee.avatar,
  createdAt: referee.created_at,
});

/**
 * Rewards that are only due count for nothing: 50,000 paid and 100,000 open give 50,000.
 */
export const earnedBy = ({ toReferrer }: Referral) =>
  toReferrer.reduce((sum, { amount, paidAt }) => sum + (paidAt ? amount : 0), 0);

/**
 * The first expected and the latest paid reward are found by their place in `toReferrer`, not by
 * comparing times, so that list has to stay in order of payment.
 */
export const toReferral = (referral: Referral) => ({
  refereeInfo: toReferee(referral.referee),
  totalRewardsAmount: earnedBy(referral),
  status: statusOf(referral),
  expectedFirstFulfilledAt: toDate(referral.toReferrer[0]?.dueAt),
  latestFulfilledAt: toDate(referral.toReferrer.findLast(({ paidAt }) => paidAt)?.paidAt),
  failedAt: toDate(referral.failedAt),
  createdAt: toDate(referral.createdAt),
});

/**
 * A period without a due time stays hidden until the referral fails; then it is shown as FAILED. A
 * paid period keeps FULFILLED and carries neither the failure's time nor its notes.
 */
export const toReferralDetail = (referral: Referral) => ({
  refereeInfo: toReferee(referral.referee),
  refereeFirstInvestmentAt: toDate(referral.investedAt),
  rewardPeriods: referral.toReferrer
    .filter(({ dueAt }) => dueAt !== undefined || referral.failedAt)
    .map(({ amount, dueAt, paidAt }) => ({
      status: paidAt ? 'FULFILLED' : referral.failedAt ? 'FAILED' : 'PENDING',
      rewardAmount: amount,
      fulfilledAt: toDate(paidAt),
      expectedFulfilledAt: toDate(dueAt),
      failedAt: paidAt ? null : toDate(referral.failedAt),
      notes: paidAt ? null : (referral.notes ?? null),
    })),
});

/**
 * Between two accounts of the books, money leaving a reward was spent. Otherwise it came back,
 * because `rewardTransactions` passes only moves that touch the customer's reward.
 */
const describe = ({ from, to, memo }: Move) => {
  if (from === OUTSIDE || to === OUTSIDE) return memo;
  return from.startsWith('reward:') ? 'use_reward' : 'refund_reward';
};

/** Every movement of a customer's reward, the latest first. */
export const rewardTransactions = (store: Store, customer: Customer) => {
  const account = accounts.reward(customer.id);
  // The id is the move's place in the whole books, so it is given before the filter. Reversing
  // first matters for moves of the same moment: the sort is stable and keeps the one booked later
  // on top.
  return readBooks(store)
    .moves.map((move, index) => ({ ...move, id: `reward-${index}` }))
    .filter(({ from, to }) => from === account || to === account)
    .toReversed()
    .toSorted((a, b) => b.at - a.at)
    .map((move) => ({
      id: move.id,
      transaction_type: move.to === account ? 'income' : 'outcome',
      amount: move.amount,
      reward_amount: move.amount,
      description: describe(move),
      created_at: toDate(move.at),
    }));
};
