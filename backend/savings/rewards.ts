// Money that the company gives a customer to save with. It stands in the books and runs out unless it is spent.
import { keepBack } from '../bank/statement.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import type { LEFT } from '../identity/accounts.ts';
import { balanceOf, move, OUTSIDE, readBooks } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { accounts } from './accounts.ts';

const DAYS_TO_SPEND = 90;
/** The app warns as long before the end, too. */
const DAYS_OF_WARNING = 7;

/** When a customer's reward runs out; every new reward renews it. */
const endsOf = defineState('savings.rewards', () => new Map<string, number>());

/** The end of which a customer was told last. */
const warnedOf = defineState('savings.rewardWarnings', () => new Map<string, number>());

/** The customer's record shows the reward that the books hold; a spent one leaves an empty list. */
export const showReward = (store: Store, customer: Customer) => {
  const balance = balanceOf(store, accounts.reward(customer.id));
  const end = endsOf(store).get(customer.id);
  const expired_at = end === undefined ? null : new Date(end).toISOString();
  customer.user_credits =
    balance > 0 ? [{ id: `credit-${customer.id}`, reward_balance: balance, expired_at }] : [];
};

/** Refuses a part of a deposit that the reward can't pay. */
export const checkReward = (
  store: Store,
  customerId: string,
  { rewardAmount, amount }: { rewardAmount: number; amount: number },
) => {
  if (!Number.isSafeInteger(rewardAmount) || rewardAmount < 0 || rewardAmount > amount)
    refuse('invalid_reward_amount');
  if (rewardAmount > balanceOf(store, accounts.reward(customerId))) refuse('reward_balance_not_enough');
};

interface Grant {
  /** What it is given for, as the customer's history tells it. */
  reason?: string;
  at?: number;
  /** With whom the customer has earned it. */
  friend?: string | typeof LEFT;
  isForBirthday?: boolean;
}

/** Takes back what was not spent in time; answers what is left. */
const takeBack = (store: Store, customer: Customer, until: number) => {
  const account = accounts.reward(customer.id);
  const amount = balanceOf(store, account);
  const end = endsOf(store).get(customer.id) ?? Infinity;
  if (!amount || end > until) return { amount, end };
  // An order that nobody has paid may give its part back after the end.
  const cameAt = readBooks(store).moves.findLast(({ to }) => to === account)?.at ?? end;
  const at = Math.max(end, cameAt);
  move(store, { from: account, to: OUTSIDE, amount, memo: 'reclaim_reward', at });
  showReward(store, customer);
  notify(store, customer.id, 'reward_ended', { amount, link: 'reward', at });
  return { amount: 0, end };
};

/** What a customer was given to save with, and has not spent in time. */
export const ranOut = (store: Store, customerId: string) =>
  readBooks(store)
    .moves.filter(({ from, to }) => from === accounts.reward(customerId) && to === OUTSIDE)
    .reduce((sum, { amount }) => sum + amount, 0);

/** Takes back what was given by mistake; what was spent of it comes from the next money that goes to the customer's bank. */
export const takeBackGift = (store: Store, customer: Customer, amount: number) => {
  const from = accounts.reward(customer.id);
  const unspent = Math.min(amount, balanceOf(store, from));
  move(store, { from, to: OUTSIDE, amount: unspent, memo: 'reclaim_reward' });
  showReward(store, customer);
  keepBack(store, customer.id, amount - unspent);
};

/** Gives a customer a reward to save with. It renews an earlier one that has not run out by then. */
export const grantReward = (
  store: Store,
  customer: Customer,
  amount: number,
  { reason = 'gift_reward', at = store.clock.now(), friend, isForBirthday }: Grant = {},
) => {
  takeBack(store, customer, at);
  move(store, { from: OUTSIDE, to: accounts.reward(customer.id), amount, memo: reason, at });
  endsOf(store).set(customer.id, Math.max(at + DAYS_TO_SPEND * DAY, endsOf(store).get(customer.id) ?? 0));
  showReward(store, customer);
  const occasion = isForBirthday ? 'birthday_present' : 'reward';
  const news = friend ? 'friend_reward' : occasion;
  notify(store, customer.id, news, { amount, name: friend, link: 'reward', at });
};

/** Ends a reward that was not spent in time. A week ahead the customer is told so. */
export const endReward = (store: Store, customer: Customer) => {
  const now = store.clock.now();
  const { amount, end } = takeBack(store, customer, now);
  if (!amount || end - DAYS_OF_WARNING * DAY > now || warnedOf(store).get(customer.id) === end) return;
  warnedOf(store).set(customer.id, end);
  notify(store, customer.id, 'reward_ends', { amount, day: end, link: 'reward' });
};
