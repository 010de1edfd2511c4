// A withdrawal from a term account before its term has ended. It is priced when it is asked for; the money stays in
// the account until somebody approves it.
import { payOut } from '../bank/statement.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { checkPin } from '../identity/pins.ts';
import { move } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { accounts } from './accounts.ts';
import { findProduct } from './products.ts';
import {
  balanceOfTerm,
  daysHeld,
  ownTermAccount,
  paidUntil,
  payIntoFlexible,
  payProfitInto,
  profitOf,
  recordTermMovement,
  settleLeftOver,
  termAccount,
  termMovements,
  type TermAccount,
  type TermMovement,
} from './term.ts';
import { checkIdentity, checkRights, leastOf } from './withdrawals.ts';

/**
 * Drops to 0 the moment the term is over, even before settlement has run, because the money then
 * belongs to the settlement. Before that, 1,000,000 with 400,000 held leaves 600,000.
 */
export const availableOf = (store: Store, account: TermAccount) =>
  account.ended || account.maturesAt <= store.clock.now()
    ? 0
    : balanceOfTerm(store, account) - account.heldAmount;

/** The rate for money that is taken back today. */
export const prematureRateOf = ({ productPid }: TermAccount) =>
  findProduct(productPid)?.prematureInterestRates[0];

/**
 * Allows one waiting withdrawal per account. Approval and refusal rely on this, since both reset
 * heldAmount to 0 instead of subtracting their own amount.
 */
const checkAmount = (store: Store, account: TermAccount, amount: number) => {
  if (account.heldAmount) refuse('withdrawal_pending');
  if (account.ended) refuse('account_ended');
  const most = availableOf(store, account);
  // The integer test also turns away fractions, NaN and infinity, which would otherwise reach the
  // books.
  if (!Number.isSafeInteger(amount) || amount < leastOf(most)) refuse('amount_too_small');
  if (amount > most) refuse('balance_not_enough');
};

export const previewTermWithdrawal = (
  store: Store,
  customer: Customer,
  { accountPid, withdrawalAmount: amount }: { accountPid: string; withdrawalAmount: number },
) => {
  const account = ownTermAccount(store, customer.id, accountPid);
  checkAmount(store, account, amount);
  // Without a premature rate the customer gets back the bare amount.
  const interestRate = prematureRateOf(account)?.interestRate ?? 0;
  // At a rate of 0.02, 1,000,000 held for 73 days earns 4,000, less 200 tax, so the total is
  // 1,003,800. Days follow whole hours left: 23.5 hours into a 720-hour term, 696 are left, which
  // already makes one day.
  const { interest, tax, net } = profitOf(amount, interestRate, daysHeld(store, account));
  return { account, amount, interestRate, interest, tax, total: amount + net };
};

export interface TermWish {
  accountPid: string;
  withdrawalAmount: number;
  withdrawalReason?: string | null;
  receiveMethod: string;
  /** What the customer was told. */
  interestRate: number;
  totalAmount: number;
  pinCode: string;
}

/**
 * Every check runs before anything is written, so a refusal leaves neither a hold nor a movement.
 */
export const createTermWithdrawal = (store: Store, customer: Customer, wish: TermWish) => {
  checkPin(store, customer, wish.pinCode);
  checkIdentity(store, customer);
  checkRights(customer);
  const { account, total, ...price } = previewTermWithdrawal(store, customer, wish);
  // The price is worked out again and must match exactly what the customer saw; another day of
  // interest in between is enough to refuse.
  if (price.interestRate !== wish.interestRate || total !== wish.totalAmount) refuse('withdraw_data_changed');
  // Nothing moves in the books yet. The hold blocks a second withdrawal and makes a settlement at
  // maturity leave this money behind.
  account.heldAmount = price.amount;
  // The price is stored with the movement, so approval pays these figures however long it takes.
  return recordTermMovement(store, {
    ...price,
    accountPid: account.pid,
    customerId: customer.id,
    description: 'withdrawal',
    status: 'new',
    at: store.clock.now(),
    receiveMethod: wish.receiveMethod === 'flexible_savings' ? 'flexible_savings' : 'bank_transfer',
    reason: wish.withdrawalReason,
  });
};

const waiting = (store: Store, pid: string) => {
  // Only a 'new' movement is found, so a withdrawal can't be decided twice.
  const movement = termMovements(store).find((one) => one.pid === pid && one.status === 'new');
  const account = termAccount(store, movement?.accountPid);
  return movement && account ? { movement, account } : refuse('order_not_found');
};

const linkTo = ({ pid }: TermMovement) => `term-saving/transactions/${pid}` as const;

export const approveTermWithdrawal = (store: Store, pid: string) => {
  const { movement, account } = waiting(store, pid);
  const { code, amount, interest, tax, receiveMethod } = movement;
  const at = store.clock.now();
  // An account for this one withdrawal, which ends at zero: 1,000,000 and 4,000 come in, 200 and
  // 1,003,800 go out.
  const from = accounts.withdrawal(pid);
  move(store, { from: accounts.term(account.pid), to: from, amount, memo: `${code} approved` });
  payProfitInto(store, { account: from, interest, tax, code, at });
  const total = amount + interest - tax;
  if (receiveMethod === 'flexible_savings') {
    // Counted to the request, as the interest was. This matters when the last paid day ends after
    // the approval; otherwise payIntoFlexible lets the money earn from the approval.
    const earnsFrom = paidUntil(store, account, movement.at);
    payIntoFlexible(store, account, { from, amount: total, at, earnsFrom });
  } else {
    payOut(store, { from, customerId: account.customerId, amount: total, code });
    notify(store, account.customerId, 'paid_out', { amount: total, link: linkTo(movement) });
  }
  movement.status = 'success';
  account.heldAmount = 0;
  account.withdrawnAmount += amount;
  // An account that matured while the withdrawal waited keeps 'matured'; only one still running
  // becomes a premature closure.
  if (balanceOfTerm(store, account) === 0) account.ended ??= 'pre_mature_closure';
};

export const rejectTermWithdrawal = (store: Store, pid: string) => {
  const { movement, account } = waiting(store, pid);
  movement.status = 'failed';
  const { amount } = movement;
  notify(store, account.customerId, 'withdrawal_refused', { amount, link: linkTo(movement) });
  // Must come before settleLeftOver, which pays the balance less the hold: with the hold in place
  // it would find nothing to pay. If the term is still running, clearing the hold is all it takes
  // to make the money available again.
  account.heldAmount = 0;
  settleLeftOver(store, account);
};

export const waitingTermWithdrawals = (store: Store) =>
  termMovements(store).filter(({ description, status }) => description === 'withdrawal' && status === 'new');

export const termWithdrawalsOf = (store: Store, customerId: string) =>
  termMovements(store).filter(
    (movement) => movement.customerId === customerId && movement.description === 'withdrawal',
  );
