// What a customer's savings are worth now.
import type { Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';
import { accounts } from './accounts.ts';
import { flexibleBalanceOf, packagesOf, unpaidProfitOf } from './flexible.ts';
import { isUnpaid, ordersOf, waitingForContract } from './orders.ts';
import { balanceOfTerm, daysHeld, profitOf, termAccountsOf, type TermAccount } from './term.ts';
import { withdrawalsOf } from './withdrawals.ts';

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export const flexibleSavings = (store: Store, customerId: string) => ({
  interestAmount: sum(packagesOf(store, customerId).map(unpaidProfitOf)),
  totalBalance: flexibleBalanceOf(store, customerId) + waitingForContract(store, customerId, 'fs'),
});

export const termSavings = (store: Store, customerId: string) => {
  const held = termAccountsOf(store, customerId).filter(({ ended }) => !ended);
  const earned = (account: TermAccount) =>
    profitOf(balanceOfTerm(store, account), account.interestRate, daysHeld(store, account)).net;
  return {
    totalBalance:
      sum(held.map((account) => balanceOfTerm(store, account))) + waitingForContract(store, customerId, 'ts'),
    interestAmount: sum(held.map(earned)),
  };
};

/** Money that waits for the contract. */
const inOrders = (store: Store, customerId: string) =>
  ordersOf(store, customerId).map((order) =>
    isUnpaid(order) ? 0 : balanceOf(store, accounts.order(order.id)),
  );

/** What the customer has saved, and what is on its way out. */
export const allSavings = (store: Store, customerId: string) =>
  sum([
    flexibleBalanceOf(store, customerId),
    // A term may end while a withdrawal still waits to be paid.
    ...termAccountsOf(store, customerId).map((account) => balanceOfTerm(store, account)),
    ...inOrders(store, customerId),
    ...withdrawalsOf(store, customerId).map(({ id }) => balanceOf(store, accounts.withdrawal(id))),
  ]);
