// A withdrawal from flexible savings: its money leaves the balance at once, waits until somebody approves it, and
// goes to the customer's bank account then; a rejected one gives it back.
import { payOut } from '../bank/statement.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';
import { checkPin } from '../identity/pins.ts';
import { checkOf } from '../kyc/records.ts';
import { move } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { checkMerging } from '../system/maintenance.ts';
import { accounts } from './accounts.ts';
import { returnToPackages, takeFromPackages, withdrawableOf, type Taken } from './flexible.ts';
import { recordMovement, type Movement } from './movements.ts';

/** The smallest withdrawal, and the smallest balance that may stay behind. */
export const LEAST_WITHDRAWAL = 50_000;
/** The least that can be taken out of so much: a smaller rest can still go as a whole. */
export const leastOf = (most: number) => Math.max(1, Math.min(LEAST_WITHDRAWAL, most));
/** Seconds between two withdrawals: the app tells customers, too. */
export const WITHDRAWAL_GAP = 10;

interface Withdrawal {
  movement: Movement;
  reason: string | null;
  taken: Taken[];
}

const state = defineState('savings.withdrawals', () => ({
  withdrawals: new Map<string, Withdrawal>(),
  feeRate: 0,
}));

/** The part of a withdrawal that stays as a fee: none, unless a test sets a rate. */
export const setWithdrawalFee = (store: Store, rate: number) => {
  state(store).feeRate = rate;
};

export const withdrawalFeeOf = (store: Store, amount: number) => Math.round(amount * state(store).feeRate);

const canWithdraw = ({ confirm_contract, kyc, bank_info }: Customer) =>
  confirm_contract && kyc?.status === 'approved' && !!bank_info?.verified && bank_info.bank_support;

/**
 * Whose identity has to be proved anew takes no savings out until that is done, nor into what could be sold at once. What
 * else they own isn't held.
 */
export const checkIdentity = (store: Store, { id }: Customer) => {
  if (checkOf(store, id).demand) refuse('kyc_required');
};

export const checkRights = (customer: Customer) => {
  if (!canWithdraw(customer)) refuse('withdraw_conditions_not_met');
};

const checkTime = (store: Store, customerId: string) => {
  checkMerging(store);
  const since = store.clock.now() - WITHDRAWAL_GAP * 1000;
  if (withdrawalsOf(store, customerId).some(({ at }) => at > since)) refuse('withdrawal_too_soon');
};

const checkAmount = (most: number, amount: number) => {
  if (!Number.isSafeInteger(amount) || amount < leastOf(most)) refuse('amount_too_small');
  if (amount > most) refuse('balance_not_enough');
  if (amount < most && most - amount < LEAST_WITHDRAWAL) refuse('remaining_balance_too_small');
};

interface Wish {
  amount: number;
  reason?: string | null;
  pin_code: string;
}

export const createWithdrawal = (store: Store, customer: Customer, { amount, reason, pin_code }: Wish) => {
  checkPin(store, customer, pin_code);
  checkIdentity(store, customer);
  checkRights(customer);
  checkTime(store, customer.id);
  checkAmount(withdrawableOf(store, customer.id), amount);
  const movement = recordMovement(store, {
    customerId: customer.id,
    description: 'savings_withdrawal',
    isIncome: false,
    status: 'new',
    at: store.clock.now(),
    amount,
    fee: withdrawalFeeOf(store, amount),
  });
  const taken = takeFromPackages(store, {
    customerId: customer.id,
    amount,
    to: accounts.withdrawal(movement.id),
    memo: `${movement.code} asked for`,
  });
  state(store).withdrawals.set(movement.id, { movement, reason: reason ?? null, taken });
  return movement;
};

const waiting = (store: Store, id: string) => {
  const withdrawal = state(store).withdrawals.get(id);
  if (withdrawal?.movement.status !== 'new') return refuse('order_not_found');
  return withdrawal;
};

const linkTo = ({ id }: Movement) => `fs-transaction-detail/${id}` as const;

/** Pays it out to the customer's bank account. */
export const approveWithdrawal = (store: Store, id: string) => {
  const { movement } = waiting(store, id);
  const { customerId, amount, fee = 0, code } = movement;
  const from = accounts.withdrawal(id);
  move(store, { from, to: accounts.fees, amount: fee, memo: `${code} fee` });
  payOut(store, { from, customerId, amount: amount - fee, code });
  movement.status = 'success';
  notify(store, customerId, 'paid_out', { amount: amount - fee, link: linkTo(movement) });
};

export const rejectWithdrawal = (store: Store, id: string) => {
  const { movement, taken } = waiting(store, id);
  returnToPackages(store, taken, { from: accounts.withdrawal(id), memo: `${movement.code} rejected` });
  movement.status = 'failed';
  const { customerId, amount } = movement;
  notify(store, customerId, 'withdrawal_refused', { amount, link: linkTo(movement) });
};

export const waitingWithdrawals = (store: Store) =>
  [...state(store).withdrawals.values()]
    .map(({ movement }) => movement)
    .filter(({ status }) => status === 'new');

/** With the reasons that the customers gave. */
export const withdrawalsOf = (store: Store, customerId: string) =>
  [...state(store).withdrawals.values()]
    .filter(({ movement }) => movement.customerId === customerId)
    .map(({ movement, reason }) => ({ ...movement, reason }));
