// What customers' units are worth.
import type { Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';
import { accounts } from '../savings/accounts.ts';
import { unitPriceOf } from './prices.ts';
import {
  accountsOf,
  costOf,
  ordersIn,
  ordersOf,
  sumOf,
  valueAt,
  type FundAccount,
  type Lot,
} from './records.ts';

const valueOf = (store: Store, fundCode: string, lots: Lot[]) => valueAt(unitPriceOf(store, fundCode), lots);

export const worthOf = (store: Store, { fundCode, lots }: FundAccount) => {
  const [value, cost] = [valueOf(store, fundCode, lots), costOf(lots)];
  return { value, profit: value - cost, rate: cost ? (value - cost) / cost : 0 };
};

/** What was paid into an account, and what its sales have brought. */
export const totalsOf = (store: Store, account: FundAccount) => {
  const done = ordersIn(store, account).filter(({ executedAt }) => executedAt !== undefined);
  const bought = done.flatMap((order) => (order.side === 'buy' ? order.amount : []));
  const sold = done.flatMap((order) =>
    order.side === 'sell' ? { amount: order.amount ?? 0, cost: costOf(order.lots) } : [],
  );
  const [received, spent] = [sumOf(sold.map(({ amount }) => amount)), sumOf(sold.map(({ cost }) => cost))];
  return { deposited: sumOf(bought), received, profit: received - spent, cost: spent };
};

/** Money and units that orders hold. */
const inOrders = (store: Store, customerId: string) =>
  ordersOf(store, customerId).map((order) => {
    const money = balanceOf(store, accounts.order(order.id));
    // Between the trade and its result the units of a buy are in neither place.
    if (order.side === 'buy') return order.status === 'traded' ? order.amount : money;
    return order.amount === undefined ? valueOf(store, order.fundCode, order.lots) : money;
  });

/** What the app counts among a customer's assets. */
export const fundAssets = (store: Store, customerId: string) => {
  const worths = accountsOf(store, customerId).map((account) => worthOf(store, account));
  return {
    balance: sumOf([...worths.map(({ value }) => value), ...inOrders(store, customerId)]),
    profit: sumOf(worths.map(({ profit }) => profit)),
  };
};
