// Price alerts: what a customer wants to hear of, and when that has come.
import { randomUUID } from 'node:crypto';
import { refuse } from '../../frame/errors.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { midnight } from '../../frame/workingDays.ts';
import { notify } from '../../notifications/notify.ts';
import { changeOver } from '../market/figures.ts';
import { priceOf } from '../market/prices.ts';
import { findStockById } from '../market/stocks.ts';
import { accountOf } from '../trading/records.ts';
import { holdingsOf } from '../trading/values.ts';
import type {
  StockPricingAlertDirection,
  StockPricingAlertFrequency,
  StockPricingAlertPeriodTime,
  StockPricingAlertType,
} from '../../schema/generated/frs-stock.d.ts';

/**
 * Made by createAlert and looked at by watchPrices. It goes when the customer deletes it or, with
 * the frequency ONCE, as soon as it has been told.
 */
export interface Alert {
  id: string;
  customerId: string;
  code: string;
  type: StockPricingAlertType;
  /**
   * Carries the sign that value lacks: DECREASE with 5 percent waits for -5 or lower.
   */
  direction: StockPricingAlertDirection;
  /** Dong for a price, else percent. Never negative. */
  value: number;
  /** Only for a change over a period. */
  period: StockPricingAlertPeriodTime | null;
  /**
   * ONCE removes the alert after its first message; with any other it stays, and speaks once a day
   * at most.
   */
  frequency: StockPricingAlertFrequency;
  /** The price when it was last looked at: nobody is told anything while prices stand still. */
  seenPrice: number;
  /** The day on which the customer last heard of it. */
  toldOn?: number;
}

export const MAX_ALERTS = 50;

/**
 * One list for all customers, changed in place. alertsOf gives a new array of the same objects, so
 * removing something from that array removes nothing here.
 */
const state = defineState('stocks.alerts', () => [] as Alert[]);

export const alertsOf = (store: Store, customerId: string) =>
  state(store).filter((alert) => alert.customerId === customerId);

/**
 * The frequency is left out on purpose of comparison: the same wish with another frequency counts
 * as a duplicate.
 */
const isSame = (one: Pick<Alert, 'code' | 'type' | 'direction' | 'value' | 'period'>) => (other: Alert) =>
  one.code === other.code &&
  one.type === other.type &&
  one.direction === other.direction &&
  one.value === other.value &&
  one.period === other.period;

type Wish = Pick<Alert, 'type' | 'direction' | 'value' | 'period' | 'frequency'> & { stockId: string };

const checkValue = ({ type, direction, value }: Wish) => {
  // Nothing can lose more than all of its worth, but it can gain more: 120 percent is refused for
  // a decrease and accepted for an increase. A price is in dong and has no such limit.
  const isLossOver100 = type !== 'PRICE' && direction === 'DECREASE' && value > 100;
  // NaN needs the check for finite numbers, as it would pass both comparisons.
  if (!Number.isFinite(value) || value <= 0 || isLossOver100) refuse('price_alert_value_invalid');
};

export const createAlert = (store: Store, customerId: string, wish: Wish) => {
  const stock = findStockById(wish.stockId) ?? refuse('stock_not_found');
  checkValue(wish);
  const { type, direction, value, frequency } = wish;
  const { code } = stock;
  // Settled before the search for duplicates, so a change without a period equals one over a WEEK,
  // and a period sent with another type makes no difference.
  const period = type === 'PERCHANGE' ? (wish.period ?? 'WEEK') : null;
  const known = alertsOf(store, customerId);
  if (known.some(isSame({ code, type, direction, value, period }))) refuse('price_alert_exists');
  if (known.length >= MAX_ALERTS) refuse('price_alert_limit_reached');
  // Asked only now. If the shares are sold later, the alert stays and isReached answers false.
  if (type === 'GROWTH' && growthOf(store, customerId, code) === undefined) refuse('stock_not_held');
  // Starting from today's price means that a target already met is not told at once, but when the
  // price next moves.
  const seenPrice = priceOf(store, code);
  const alert: Alert = {
    id: randomUUID(),
    customerId,
    code,
    type,
    direction,
    value,
    period,
    frequency,
    seenPrice,
  };
  state(store).push(alert);
  return alert;
};

/** All of them, or none. */
export const deleteAlerts = (store: Store, customerId: string, ids: string[]) => {
  const own = alertsOf(store, customerId).filter(({ id }) => ids.includes(id));
  // The set lets an id be sent twice. An unknown id, or one of another customer, leaves own too
  // short, and the refusal comes before anything is removed.
  if (own.length < new Set(ids).size) refuse('price_alert_not_found');
  const all = state(store);
  for (const alert of own) all.splice(all.indexOf(alert), 1);
};

/** What a customer's own shares of a stock have gained, in percent; nothing without shares. */
const growthOf = (store: Store, customerId: string, code: string) => {
  const account = accountOf(store, { id: customerId }, 'own');
  const holding = account && holdingsOf(store, account).find((one) => one.code === code);
  return holding?.price_data.total_growth.growth_rate;
};

const PERIODS = { WEEK: 'W', MONTH: 'M', QUARTER: 'Q', YEAR: 'Y' } as const;

/** What an alert watches, as it stands now. */
const figureOf = (store: Store, { customerId, type, code, period }: Alert) => {
  if (type === 'PRICE') return priceOf(store, code);
  if (type === 'GROWTH') return growthOf(store, customerId, code);
  return changeOver(store, code, PERIODS[period ?? 'WEEK']);
};

const isReached = (store: Store, alert: Alert) => {
  const figure = figureOf(store, alert);
  if (figure === undefined) return false;
  if (alert.direction === 'INCREASE') return figure >= alert.value;
  // Percentages fall below zero, prices don't: a decrease of 10 percent is reached at -10 or less,
  // a decrease to 20,000 dong at 20,000 or less.
  return figure <= (alert.type === 'PRICE' ? alert.value : -alert.value);
};

const NEWS = {
  PRICE: { INCREASE: 'price_rose', DECREASE: 'price_fell' },
  PERCHANGE: { INCREASE: 'stock_rose', DECREASE: 'stock_fell' },
  GROWTH: { INCREASE: 'shares_gained', DECREASE: 'shares_lost' },
} as const;

/**
 * The amount is the price of the share now, also when the alert is about a percentage.
 */
const tell = (store: Store, { customerId, type, direction, code, value, period }: Alert) =>
  notify(store, customerId, NEWS[type][direction], {
    name: code,
    amount: priceOf(store, code),
    percent: value,
    period: period ?? undefined,
    link: `price-alert-to-stock-detail/${code}`,
  });

/** Tells whoever wanted to hear of a price that has been reached. */
export const watchPrices = (store: Store) => {
  const today = midnight(store.clock.now());
  // Goes through a copy, because alerts with ONCE are taken out of the list on the way; in the
  // list itself the next one would be skipped.
  for (const alert of state(store).slice()) {
    const price = priceOf(store, alert.code);
    if (price === alert.seenPrice) continue;
    // Noted before the other checks. A move on a day when the customer has already been told is
    // used up: the next day needs a new move before the alert is looked at again.
    alert.seenPrice = price;
    if (alert.toldOn === today || !isReached(store, alert)) continue;
    alert.toldOn = today;
    tell(store, alert);
    if (alert.frequency === 'ONCE') state(store).splice(state(store).indexOf(alert), 1);
  }
};
