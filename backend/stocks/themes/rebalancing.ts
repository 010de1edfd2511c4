// When a basket's weights change, the baskets of customers who have asked for it follow.
import { refuse } from '../../frame/errors.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { languageOf, notify } from '../../notifications/notify.ts';
import { priceOf } from '../market/prices.ts';
import { sessionAt } from '../market/sessions.ts';
import { feeRateOf } from '../trading/costs.ts';
import { stateOf, sumOf, type Wish } from '../trading/records.ts';
import { basketOf, findBasket, itemsOf } from './baskets.ts';
import { findTheme, rebalancedAt, rebalancingsUntil, weightsAfter, type Theme } from './catalogue.ts';
import { inPieces, placeOrders, recordGroup } from './groupOrders.ts';

/** The n-th time that a theme is put in order; 0 is its issue. */
export interface Rebalancing {
  theme: Theme;
  number: number;
}

interface Registration {
  customerId: string;
  themeId: string;
  number: number;
  status: 'REGISTERED' | 'SUCCESS' | 'FAILED';
}

const registrations = defineState('stocks.theme-rebalancing', () => [] as Registration[]);

export const idOf = ({ theme, number }: Rebalancing) => `${theme.id}:${number}`;

/** The next one and all before it, the newest first. */
export const rebalancingsOf = (store: Store, theme: Theme): Rebalancing[] => {
  const next = rebalancingsUntil(store.clock.now()) + 1;
  return Array.from({ length: next + 1 }, (_, index) => ({ theme, number: next - index }));
};

export const findRebalancing = (store: Store, id: string): Rebalancing => {
  const theme = findTheme(id.split(':')[0]!);
  const found = theme && rebalancingsOf(store, theme).find((one) => idOf(one) === id);
  return found ?? refuse('tmt_rebalance_schedule_not_found');
};

export const isDone = (store: Store, { number }: Rebalancing) => rebalancedAt(number) <= store.clock.now();

export const registrationOf = (store: Store, customerId: string, { theme, number }: Rebalancing) =>
  registrations(store).find(
    (one) => one.customerId === customerId && one.themeId === theme.id && one.number === number,
  );

export const register = (store: Store, customerId: string, rebalancing: Rebalancing) => {
  const { theme, number } = rebalancing;
  if (!findBasket(store, customerId, theme.id)?.holdings.length) refuse('tmt_theme_basket_not_found');
  if (isDone(store, rebalancing)) refuse('tmt_rebalance_schedule_not_found');
  if (!registrationOf(store, customerId, rebalancing))
    registrations(store).push({ customerId, themeId: theme.id, number, status: 'REGISTERED' });
};

/** Smaller orders are not placed. */
const LEAST_VALUE = 10_000;
/** A buy moves fewer than 100 shares; a price may rise a little meanwhile. */
const MOST_SHARES = 99;

const fillsOf = (store: Store, orderIds: string[]) =>
  orderIds.flatMap((id) => stateOf(store).orders.get(id)?.fill ?? []);

/** Sells what a basket has too much of, and buys for that money what it has too little of. */
const rebalance = (store: Store, { customerId, themeId, number }: Registration) => {
  const items = itemsOf(store, basketOf(store, customerId, themeId));
  if (!items.length) return false;
  const total = sumOf(items.map(({ value }) => value));
  const weights = weightsAfter(findTheme(themeId)!, number);
  const missing = Object.entries(weights).map(([code, weight]) => ({
    code,
    value: total * weight - (items.find((item) => item.code === code)?.value ?? 0),
  }));
  const sales = items.flatMap(({ code, price, sellable }): Wish[] => {
    const surplus = -(missing.find((one) => one.code === code)?.value ?? 0);
    const quantity = Math.floor((Math.min(surplus / price, sellable) + 1e-6) * 100) / 100;
    if (quantity * price < LEAST_VALUE) return [];
    return inPieces(code, quantity).map(([, part]) => ({ code, side: 'SELL', quantity: part }));
  });
  if (!sales.length) return true;
  const sold = placeOrders(store, customerId, sales);
  const proceeds = sumOf(fillsOf(store, sold).map(({ value, fee, tax }) => value - fee - tax));
  const wanted = missing.filter(({ value }) => value > 0);
  const wantedTotal = sumOf(wanted.map(({ value }) => value));
  const buys = wanted.flatMap(({ code, value }): Wish[] => {
    const amount = Math.floor((proceeds * value) / wantedTotal / (1 + feeRateOf('own')));
    if (amount < LEAST_VALUE) return [];
    const count = Math.ceil(amount / (priceOf(store, code) * MOST_SHARES));
    return Array.from({ length: count }, () => ({ code, side: 'BUY', amount: Math.floor(amount / count) }));
  });
  const orderIds = [...sold, ...placeOrders(store, customerId, buys)];
  recordGroup(store, { customerId, themeId, side: 'REBALANCE', orderIds });
  return fillsOf(store, orderIds).length === orderIds.length;
};

export const advanceRebalancings = (store: Store) => {
  const now = store.clock.now();
  if (sessionAt(now).status !== 'OPENING') return;
  for (const registration of registrations(store)) {
    const { customerId, themeId, number, status } = registration;
    if (status !== 'REGISTERED' || rebalancedAt(number) > now) continue;
    // Until it has succeeded: what goes wrong midway must not sell again.
    registration.status = 'FAILED';
    const isBalanced = rebalance(store, registration);
    if (isBalanced) registration.status = 'SUCCESS';
    const name = findTheme(themeId)!.name[languageOf(store, customerId)];
    if (isBalanced) notify(store, customerId, 'theme_rebalanced', { name, link: 'stock-portfolio/FRS' });
  }
};
