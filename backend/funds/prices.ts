// What a fund's unit costs follows from the time alone, as stocks' prices do. It is published once a trading day, on
// the morning after it.
import type { Store } from '../frame/store.ts';
import { monthsBefore, ZONE } from '../frame/workingDays.ts';
import { liftOn, USUAL_DAY } from '../stocks/market/prices.ts';
import { CLOSES, tradingDayAt, tradingDays } from '../stocks/market/sessions.ts';
import { findFund, type Fund } from './catalogue.ts';

/** How far the market moves a fund, and what it earns a year without that. */
const MOVES: Record<Fund['class'], { share: number; yearly: number }> = {
  etf: { share: 0.7, yearly: 0.11 },
  high_growth: { share: 0.6, yearly: 0.13 },
  balanced: { share: 0.3, yearly: 0.09 },
  safe: { share: 0.02, yearly: 0.068 },
};
const TRADING_DAYS_A_YEAR = 250;
const MONTHS = 36;

/** The last trading day whose prices are published. */
const publishedDay = (time: number) => tradingDayAt(time) - 1;
const firstDayOf = ({ startedAt }: Fund) => tradingDayAt(startedAt);
/** Prices are dated by the moment when the market closed. */
const dateOf = (day: number) => new Date(tradingDays()[day]! + CLOSES).toISOString();

const priceOn = ({ code, class: kind, usualPrice }: Fund, day: number) => {
  const { share, yearly } = MOVES[kind];
  const lifted = liftOn(code, day) - liftOn(code, USUAL_DAY);
  const grown = ((day - USUAL_DAY) / TRADING_DAYS_A_YEAR) * yearly;
  return Math.round(usualPrice * Math.exp(lifted * share + grown) * 100) / 100;
};

export const latestPriceOf = (store: Store, fund: Fund, at = store.clock.now()) => {
  const day = Math.max(publishedDay(at), firstDayOf(fund));
  return { price: priceOn(fund, day), date: dateOf(day) };
};

/** What a unit costs, in dong with two decimals: the price that was published last by then. */
export const unitPriceOf = (store: Store, code: string, at?: number) => {
  const fund = findFund(code);
  if (!fund) throw new Error(`${code} is no fund`);
  return latestPriceOf(store, fund, at).price;
};

/** The growth over the last months, one entry for each number of them; a young fund has fewer. */
export const growthOf = (store: Store, fund: Fund, months = MONTHS) => {
  const last = publishedDay(store.clock.now());
  const lastTime = tradingDays()[last]!;
  const price = priceOn(fund, last);
  return Array.from({ length: months }, (_, index) => {
    const start = tradingDayAt(monthsBefore(lastTime, index + 1));
    return { start, value: price / priceOn(fund, start) - 1 };
  }).flatMap(({ start, value }) => {
    if (start < firstDayOf(fund)) return [];
    const from = new Date(tradingDays()[start]! + ZONE);
    return {
      year: from.getUTCFullYear(),
      month: from.getUTCMonth() + 1,
      value,
      fromDate: dateOf(start),
      toDate: dateOf(last),
    };
  });
};

/** The growth over a year, or null for a younger fund. */
export const yearGrowthOf = (store: Store, fund: Fund) => growthOf(store, fund, 12)[11]?.value ?? null;

/** Every price of the last three years, the oldest first. */
export const historyOf = (store: Store, fund: Fund) => {
  const last = publishedDay(store.clock.now());
  const first = Math.max(firstDayOf(fund), tradingDayAt(monthsBefore(tradingDays()[last]!, MONTHS)));
  return Array.from({ length: last - first + 1 }, (_, index) => ({
    date: dateOf(first + index),
    unit_price: priceOn(fund, first + index),
  }));
};
