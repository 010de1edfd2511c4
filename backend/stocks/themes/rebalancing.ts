// When a basket's weights change, the baskets of customers who have asked for it follow.
import { refuse } from '../../frame/errors.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { notify } from '../../notifications/notify.ts';
import { priceOf } from '../market/prices.ts';
import { sessionAt } from '../market/sessions.ts';
import { findStock } from '../market/stocks.ts';
import { feeRateOf } from '../trading/costs.ts';
import { accountOf, cashIn, stateOf, sumOf, type GroupOrder, type Wish } from '../trading/records.ts';
import { basketOf, findBasket, itemsOf } from './baskets.ts';
import { findTheme, rebalancedAt, rebalancingsUntil, weightsAfter, type Theme } from './catalogue.ts';
import { inPieces, isPending, placeOrders, recordGroup } from './groupOrders.ts';
import { isForcedToSell, subscriptionOf } from './subscriptions.ts';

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
  /** What has been sold for it, and then bought. */
  orders?: GroupOrder;
  hasBought?: boolean;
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

const covers = (store: Store, customerId: string, { theme, number }: Rebalancing) => {
  const subscription = subscriptionOf(store, customerId, theme.id);
  const at = rebalancedAt(number);
  if (!subscription || subscription.createdAt > at) return false;
  return !subscription.unsubscribedAt || subscription.endsAt >= at;
};

/** Baskets take part in what comes before the end of the subscription. */
export const registrationOf = (store: Store, customerId: string, rebalancing: Rebalancing) => {
  const found = registrations(store).find(
    ({ themeId, number, ...one }) =>
      one.customerId === customerId && themeId === rebalancing.theme.id && number === rebalancing.number,
  );
  return found?.status === 'REGISTERED' && !covers(store, customerId, rebalancing) ? undefined : found;
};

export const register = (store: Store, customerId: string, rebalancing: Rebalancing) => {
  const { theme, number } = rebalancing;
  if (!findBasket(store, customerId, theme.id)?.holdings.length) refuse('tmt_theme_basket_not_found');
  if (isDone(store, rebalancing)) refuse('tmt_rebalance_schedule_not_found');
  if (!covers(store, customerId, rebalancing)) refuse('tmt_theme_not_subscribe_yet');
  if (!registrationOf(store, customerId, rebalancing))
    registrations(store).push({ customerId, themeId: theme.id, number, status: 'REGISTERED' });
};

/** Smaller buys are not placed. */
const LEAST_BUY = 10_000;
/** What this brings is still enough for a buy when fees and tax are paid. */
const LEAST_SALE = 10_100;
/** A buy moves fewer than 100 shares; a price may rise a little meanwhile. */
const MOST_SHARES = 99;

const fillsOf = (store: Store, orderIds: string[]) =>
  orderIds.flatMap((id) => stateOf(store).orders.get(id)?.fill ?? []);

/** What each stock lacks, in dong, when the basket and this money are spread by the new weights. */
const lacksOf = (store: Store, { customerId, themeId, number }: Registration, money = 0) => {
  const items = itemsOf(store, basketOf(store, customerId, themeId));
  const total = money + sumOf(items.map(({ value }) => value));
  const weights = weightsAfter(findTheme(themeId)!, number);
  const codes = new Set([...Object.keys(weights), ...items.map(({ code }) => code)]);
  return [...codes].map((code) => {
    const item = items.find((one) => one.code === code);
    return { code, item, value: total * (weights[code] ?? 0) - (item?.value ?? 0) };
  });
};

/** What the basket has too much of. Nothing is sold as long as something that it lacks can't be bought. */
const salesFor = (store: Store, registration: Registration): Wish[] | undefined => {
  const lacks = lacksOf(store, registration);
  if (!lacks.some(({ item }) => item)) return undefined;
  if (lacks.some(({ code, value }) => value >= LEAST_BUY && !findStock(code)?.isOnSale)) return undefined;
  return lacks.flatMap(({ code, item, value }): Wish[] => {
    if (!item) return [];
    const quantity = Math.floor((Math.min(-value / item.price, item.sellable) + 1e-6) * 100) / 100;
    if (quantity * item.price < LEAST_SALE) return [];
    return inPieces(code, quantity).map(([, part]) => ({ code, side: 'SELL', quantity: part }));
  });
};

/** What the money of the sales buys. Parts that are too small for an order go to the stock that lacks most. */
const buysFor = (store: Store, registration: Registration, sold: string[]): Wish[] => {
  const money = sumOf(fillsOf(store, sold).map(({ value, fee, tax }) => value - fee - tax));
  const cash = cashIn(store, accountOf(store, { id: registration.customerId }, 'own')!);
  const spent = Math.min(money, cash) / (1 + feeRateOf('own'));
  const lacks = lacksOf(store, registration, money)
    .filter(({ code, value }) => value > 0 && findStock(code)?.isOnSale)
    .toSorted((one, other) => other.value - one.value);
  const all = sumOf(lacks.map(({ value }) => value));
  const large = lacks.filter(({ value }, index) => !index || (spent * value) / all >= LEAST_BUY);
  const largeOnes = sumOf(large.map(({ value }) => value));
  return large.flatMap(({ code, value }): Wish[] => {
    const amount = Math.floor((spent * value) / largeOnes);
    if (amount < LEAST_BUY) return [];
    const count = Math.ceil(amount / (priceOf(store, code) * MOST_SHARES));
    const part = Math.floor(amount / count);
    return Array.from({ length: count }, () => ({ code, side: 'BUY', amount: part, isMoved: true }));
  });
};

/** Goes on as far as the market has filled the orders: first the sales, then the buys. */
const rebalance = (store: Store, registration: Registration): Registration['status'] => {
  const { customerId, themeId } = registration;
  if (isPending(store, customerId, themeId)) return 'REGISTERED';
  if (!registration.orders) {
    const sales = salesFor(store, registration);
    if (!sales?.length) return sales ? 'SUCCESS' : 'FAILED';
    const orderIds = placeOrders(store, customerId, sales);
    registration.orders = recordGroup(store, { customerId, themeId, side: 'REBALANCE', orderIds });
    return rebalance(store, registration);
  }
  const { orderIds } = registration.orders;
  if (!registration.hasBought) {
    registration.hasBought = true;
    const buys = buysFor(store, registration, orderIds);
    if (!buys.length) return 'FAILED';
    orderIds.push(...placeOrders(store, customerId, buys));
    return rebalance(store, registration);
  }
  return fillsOf(store, orderIds).length === orderIds.length ? 'SUCCESS' : 'FAILED';
};

export const advanceRebalancings = (store: Store) => {
  const now = store.clock.now();
  if (sessionAt(now).status !== 'OPENING') return;
  for (const registration of registrations(store)) {
    const { customerId, themeId, number, status } = registration;
    if (status !== 'REGISTERED' || rebalancedAt(number) > now) continue;
    const theme = findTheme(themeId)!;
    const isDue =
      covers(store, customerId, { theme, number }) &&
      !isForcedToSell(store, subscriptionOf(store, customerId, themeId));
    if (!registration.orders && !isDue) continue;
    registration.status = rebalance(store, registration);
    if (registration.status === 'REGISTERED') continue;
    const news = registration.status === 'SUCCESS' ? 'theme_rebalanced' : 'theme_not_rebalanced';
    notify(store, customerId, news, {
      name: theme.name,
      link: 'stock-portfolio/FRS',
    });
  }
};
