// What a customer's savings are worth now.
import type { Store } from '../frame/store.ts';
import { flexibleBalanceOf, packagesOf, unpaidProfitOf } from './flexible.ts';
import { balanceOfTerm, daysHeld, profitOf, termAccountsOf, type TermAccount } from './term.ts';

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export const flexibleSavings = (store: Store, customerId: string) => ({
  interestAmount: sum(packagesOf(store, customerId).map(unpaidProfitOf)),
  totalBalance: flexibleBalanceOf(store, customerId),
});

export const termSavings = (store: Store, customerId: string) => {
  const held = termAccountsOf(store, customerId).filter(({ ended }) => !ended);
  const earned = (account: TermAccount) =>
    profitOf(balanceOfTerm(store, account), account.interestRate, daysHeld(store, account)).net;
  return {
    totalBalance: sum(held.map((account) => balanceOfTerm(store, account))),
    interestAmount: sum(held.map(earned)),
  };
};
