// What a customer's savings are worth now.
import type { Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';
import { accounts } from './accounts.ts';
import { flexibleBalanceOf, packagesOf, unpaidProfitOf } from './flexible.ts';
import { ordersOf, type Order } from './orders.ts';

const DAY = 24 * 60 * 60 * 1000;

/** Profit since the money became active, by whole days. */
export const profitOf = (store: Store, order: Order, principal: number) =>
  order.activeAt
    ? Math.floor(
        (principal * order.interestRate * Math.floor((store.clock.now() - order.activeAt) / DAY)) / 365,
      )
    : 0;

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export const flexibleSavings = (store: Store, customerId: string) => ({
  interestAmount: sum(packagesOf(store, customerId).map(unpaidProfitOf)),
  totalBalance: flexibleBalanceOf(store, customerId),
});

export const termSavings = (store: Store, customerId: string) => {
  const orders = ordersOf(store, customerId).filter((order) => order.kind === 'ts' && order.activeAt);
  const balance = (order: Order) => balanceOf(store, accounts.term(order.partId));
  return {
    totalBalance: sum(orders.map(balance)),
    interestAmount: sum(orders.map((order) => profitOf(store, order, balance(order)))),
  };
};
