// What accounts are worth at the market's prices.
import type { Store } from '../../frame/store.ts';
import { balanceOf } from '../../ledger/ledger.ts';
import { previousClose, priceOf } from '../market/prices.ts';
import { findStock } from '../market/stocks.ts';
import { sellableOf } from './book.ts';
import {
  accounts,
  cashIn,
  openOrdersOf,
  stateOf,
  sumOf,
  type AccountKind,
  type Holding,
  type StockAccount,
} from './records.ts';

/** In percent, unrounded: whoever shows it rounds it, and only once. */
const percentOf = (part: number, whole: number) => (whole ? (part * 100) / whole : 0);

const growth = (value: number, cost: number) => ({
  growth_amount: value - cost,
  growth_rate: percentOf(value - cost, cost),
});

const valueOf = (store: Store, { code, quantity }: Holding) => Math.round(quantity * priceOf(store, code));

/** What open buys have set aside: of the account's money, and of the reward, which is nowhere else meanwhile. */
const heldMoney = (store: Store, { id }: StockAccount) =>
  sumOf(openOrdersOf(store, id).map((order) => balanceOf(store, accounts.order(order.id))));

export const worthOf = (store: Store, account: StockAccount) => {
  const shares = sumOf(account.holdings.map((holding) => valueOf(store, holding)));
  const cost = sumOf(account.holdings.map((holding) => holding.cost));
  const cash = cashIn(store, account);
  return {
    shares,
    cost,
    cash,
    total: shares + cash + heldMoney(store, account),
    growth: growth(shares, cost),
  };
};

/** An account's holdings with their prices, in the order in which they were bought. */
export const holdingsOf = (store: Store, account: StockAccount) =>
  account.holdings.map((holding) => {
    const { code, quantity, cost } = holding;
    const [latest, previous, value] = [
      priceOf(store, code),
      previousClose(store, code),
      valueOf(store, holding),
    ];
    return {
      code,
      name: findStock(code)?.name,
      logo: findStock(code)?.logo,
      quantity,
      sellable_quantity: sellableOf(store, account, code),
      average_price: Math.round(cost / quantity),
      market_price: latest,
      price_data: {
        previous_close: previous,
        latest_price: latest,
        percentage_change: percentOf(latest - previous, previous),
        total_current_value: value,
        total_growth: growth(value, cost),
      },
    };
  });

/** Each stock's part of the shares' value, the largest first. */
export const proportionsOf = (store: Store, account: StockAccount) => {
  const values = account.holdings.map((holding) => ({
    code: holding.code,
    amount: valueOf(store, holding),
  }));
  const all = sumOf(values.map(({ amount }) => amount));
  return values
    .toSorted((one, other) => other.amount - one.amount)
    .map(({ code, amount }) => ({
      code,
      amount,
      percentage: Math.round(percentOf(amount, all) * 100) / 100,
    }));
};

const kindsOf = (store: Store, customerId: string, kinds: AccountKind[]) =>
  [...stateOf(store).accounts.values()].filter(
    (account) => account.customerId === customerId && kinds.includes(account.kind),
  );

/** What the app counts among a customer's assets: the own account, and those at the partner. */
export const stockAssets = (store: Store, customerId: string) => {
  const worths = kindsOf(store, customerId, ['own', 'normal', 'margin']).map((one) => worthOf(store, one));
  return {
    balance: sumOf(worths.map(({ total }) => total)),
    growth: sumOf(worths.map((worth) => worth.growth.growth_amount)),
  };
};

/** All that a customer has in any stock account. */
export const heldInStocks = (store: Store, customerId: string) =>
  sumOf(
    kindsOf(store, customerId, ['own', 'broker', 'normal', 'margin']).map(
      (account) => worthOf(store, account).total,
    ),
  );
