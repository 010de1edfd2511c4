// Money that leaves the own account: it is taken at once, and reaches the bank account or the flexible savings
// seconds later.
import { payOut } from '../../bank/statement.ts';
import type { Customer } from '../../frame/customer.ts';
import { refuse } from '../../frame/errors.ts';
import { hasActed } from '../../frame/outside.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { balanceOf, move } from '../../ledger/ledger.ts';
import { notify } from '../../notifications/notify.ts';
import { flexibleRoom, savePaid } from '../../savings/orders.ts';
import { payIntoFlexible } from '../../savings/term.ts';
import { checkRights, LEAST_WITHDRAWAL } from '../../savings/withdrawals.ts';
import { cashCode, ownAccount, recordCash } from '../trading/accounts.ts';
import { accounts, cashIn, stateOf, sumOf, type CashMovement } from '../trading/records.ts';

/**
 * Has no amount of its own: that is kept in the cash movement with the same id, and in the ledger
 * account for this withdrawal.
 */
interface Withdrawal {
  /** Of the cash movement. */
  id: string;
  customerId: string;
  to: 'bank' | 'savings';
}

/** Those that are under way. */
const waiting = defineState('stocks.withdrawals', () => new Map<string, Withdrawal>());

/**
 * Each withdrawal gets its own ledger account, so its money can be paid out, returned or counted
 * apart from the others.
 */
const underWay = (id: string) => `stock-withdrawal:${id}`;
const PORTFOLIO = 'stock-portfolio/FRS';

/**
 * Both checks come before the first change. With 1,000,000 in cash, a withdrawal of 300,000 leaves
 * 700,000 there and puts 300,000 under way.
 */
const withdraw = (store: Store, customer: Customer, to: Withdrawal['to'], amount: number) => {
  const account = ownAccount(store, customer);
  if (!Number.isSafeInteger(amount) || amount <= 0) refuse('invalid_withdraw_amount');
  if (amount > cashIn(store, account)) refuse('buying_power_not_enough_to_withdraw');
  const message = `to_${to}`;
  // Recorded before the money moves, because the movement's id names the ledger account it goes
  // to.
  const movement = recordCash(store, account, { type: 'WITHDRAW', amount, message, status: 'PENDING' });
  const { id } = movement;
  move(store, { from: accounts.cash(account.id), to: underWay(id), amount, memo: message });
  // Payment and return both look the withdrawal up here; without this entry the money would stay
  // under way.
  waiting(store).set(id, { id, customerId: customer.id, to });
  return movement;
};

export const withdrawToBank = (store: Store, customer: Customer, amount: number) => {
  // Only the way to the bank checks these rights; saving works without them.
  checkRights(customer);
  if (amount < LEAST_WITHDRAWAL) refuse('invalid_withdraw_amount');
  return withdraw(store, customer, 'bank', amount);
};

export const withdrawToSavings = (store: Store, customer: Customer, amount: number) => {
  // Money on its way is not yet part of the savings, so it is taken off the room. If 500 fit and
  // 300 are under way, 200 more may follow.
  const room = flexibleRoom(store, customer) - heldInWithdrawals(store, customer.id, 'savings');
  if (amount > room) refuse('savings_limit_reached');
  return withdraw(store, customer, 'savings', amount);
};

/**
 * Closes a withdrawal for payment and return alike. Taking it out of the waiting ones keeps it
 * from being settled twice; the movement is changed in place, so the history shows the new status.
 */
const end = (store: Store, { id }: Withdrawal, status: CashMovement['status']) => {
  waiting(store).delete(id);
  const movement = stateOf(store).cash.find((one) => one.id === id)!;
  Object.assign(movement, { status, updatedAt: store.clock.now() });
  return movement;
};

const pay = (store: Store, withdrawal: Withdrawal) => {
  const { id, customerId, to } = withdrawal;
  const customer = store.customers.get(customerId)!;
  // The amount comes from the movement that end returns, the same sum that was put under way.
  const { amount } = end(store, withdrawal, 'SUCCESS');
  const [from, code] = [underWay(id), cashCode(id)];
  if (to === 'bank') {
    payOut(store, { from, customerId, amount, code });
    notify(store, customerId, 'paid_out', { amount, link: PORTFOLIO });
  } else if (customer.invested_status.savings) {
    // For customers who already have savings: the money goes into the flexible ones, under the
    // number of the own account.
    const [at, { number }] = [store.clock.now(), ownAccount(store, customer)];
    const money = { from, amount, at, description: 'convert_from_st' };
    payIntoFlexible(store, { customerId, code: number }, money);
  } else {
    // The first savings may still wait for the contract.
    savePaid(store, customer, { from, amount, memo: `${code} saved` });
  }
};

/** Pays what is due. */
export const payWithdrawals = (store: Store) => {
  // pay deletes the current entry during the loop, which a Map allows without skipping the others.
  for (const withdrawal of waiting(store).values()) {
    const { createdAt } = stateOf(store).cash.find(({ id }) => id === withdrawal.id)!;
    // Counts from the movement's creation, so a withdrawal is not paid on the first catch-up if
    // that comes at once.
    if (hasActed(store, 'payouts', createdAt, 5)) pay(store, withdrawal);
  }
};

/** The bank sends the money back. */
export const returnWithdrawal = (store: Store, id: string) => {
  // Only a waiting withdrawal can come back. One that was paid or returned before is refused like
  // an unknown id.
  const withdrawal = waiting(store).get(id) ?? refuse('order_not_found');
  const { accountId, amount } = end(store, withdrawal, 'FAILED');
  const memo = `${cashCode(id)} returned`;
  // Reverses the booking made by withdraw, into the same account the money came from.
  move(store, { from: underWay(id), to: accounts.cash(accountId), amount, memo });
  notify(store, withdrawal.customerId, 'stock_withdrawal_returned', { amount, link: PORTFOLIO });
};

/** What of a customer's money is under way: to anywhere, or only to one place. */
export const heldInWithdrawals = (store: Store, customerId: string, place?: Withdrawal['to']) =>
  sumOf(
    [...waiting(store).values()]
      .filter(({ customerId: owner, to }) => owner === customerId && (!place || to === place))
      .map(({ id }) => balanceOf(store, underWay(id))),
  );
