// What a customer's savings are worth now.
import type { Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';
import { accounts, ordersOf, type Order } from './orders.ts';

const DAY = 24 * 60 * 60 * 1000;

/** Profit since the money became active, by whole days. */
export const profitOf = (store: Store, order: Order, principal: number) =>
  order.activeAt
    ? Math.floor(
        (principal * order.interestRate * Math.floor((store.clock.now() - order.activeAt) / DAY)) / 365,
      )
    : 0;

const active = (store: Store, customerId: string, kind: Order['kind']) =>
  ordersOf(store, customerId).filter((order) => order.kind === kind && order.activeAt);

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export const flexibleSavings = (store: Store, customerId: string) => {
  const totalBalance = balanceOf(store, accounts.flexible(customerId));
  const orders = active(store, customerId, 'fs');
  const deposited = sum(orders.map((order) => order.amount));
  const earned = sum(orders.map((order) => profitOf(store, order, order.amount)));
  return { totalBalance, interestAmount: deposited ? Math.floor((earned * totalBalance) / deposited) : 0 };
};

export const termSavings = (store: Store, customerId: string) => {
  const orders = active(store, customerId, 'ts');
  const balance = (order: Order) => balanceOf(store, accounts.term(order.partId));
  return {
    totalBalance: sum(orders.map(balance)),
    interestAmount: sum(orders.map((order) => profitOf(store, order, balance(order)))),
  };
};
