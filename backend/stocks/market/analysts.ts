// Broker houses write about a stock every few weeks: whether to buy it, and what it should cost. These houses are made up.
import type { Store } from '../../frame/store.ts';
import { noise, priceOf } from './prices.ts';
import { CLOSES, OPENS, tradingDayAt, tradingDays } from './sessions.ts';
import { findStock, stocks, type Stock } from './stocks.ts';

const HOUSES = [
  { code: 'SBA', name: 'Chứng khoán Sao Bắc Á' },
  { code: 'HLR', name: 'Nghiên cứu Hải Lam' },
  { code: 'MDT', name: 'Chứng khoán Miền Đất' },
  { code: 'CPH', name: 'Chứng khoán Cánh Phượng' },
  { code: 'TNA', name: 'Phân tích Tầm Nhìn Á' },
];
type House = (typeof HOUSES)[number];

/** Trading days between two reports of a house about a stock, and the part of all stocks that it follows. */
const EVERY = 40;
const FOLLOWED = 0.7;
/** A report can be read for so many trading days. */
const KEPT = 500;
const BUY_FROM = 0.08;
const SELL_FROM = -0.02;

export interface Report {
  id: string;
  house: House;
  stock: Stock;
  /** When it came out. */
  at: number;
  priceThen: number;
  target: number;
  advice: 'BUY' | 'HOLD' | 'SELL';
  /** The earlier report whose target it keeps. */
  repeats: string | null;
}

const idOf = (house: House, stock: Stock, day: number) => `${house.code}-${stock.code}-${day}`;

const follows = (house: House, stock: Stock) =>
  stock.industry !== 'funds' && noise(`${house.code} follows ${stock.code}`, 0) < FOLLOWED * 2 - 1;

const reportOf = (store: Store, house: House, stock: Stock, day: number): Report => {
  const topic = `${house.code} ${stock.code}`;
  // Some reports only confirm what the last one said.
  const isRepeated = noise(`${topic} repeats`, day) > 0.6;
  const named = isRepeated ? day - EVERY : day;
  const expected = 0.07 + noise(topic, named) * 0.16;
  const priceAt = (of: number) => priceOf(store, stock.code, tradingDays()[of - 1]! + CLOSES);
  const target = Math.round((priceAt(named) * (1 + expected)) / 100) * 100;
  const priceThen = priceAt(day);
  const gain = target / priceThen - 1;
  return {
    id: idOf(house, stock, day),
    house,
    stock,
    at: tradingDays()[day]! + OPENS,
    priceThen,
    target,
    advice: gain > BUY_FROM ? 'BUY' : gain < SELL_FROM ? 'SELL' : 'HOLD',
    repeats: isRepeated ? idOf(house, stock, named) : null,
  };
};

/** The last day up to a given one on which a house wrote about a stock. */
const latestDay = (house: House, stock: Stock, until: number) => {
  const turn = Math.floor((noise(`${house.code} ${stock.code} turn`, 0) + 1) * (EVERY / 2));
  return until - ((until + turn) % EVERY);
};

/** The latest report of each house about a stock, the newest first. */
const reportsOn = (store: Store, stock: Stock) => {
  const today = tradingDayAt(store.clock.now());
  return HOUSES.filter((house) => follows(house, stock))
    .map((house) => reportOf(store, house, stock, latestDay(house, stock, today)))
    .toSorted((one, other) => other.at - one.at);
};

/** What buying now would bring, in percent, if the target is reached. */
export const returnOf = (store: Store, { stock, target }: Pick<Report, 'stock' | 'target'>) =>
  (target / priceOf(store, stock.code) - 1) * 100;

/** What the houses say together; nothing when none of them follows the stock. */
export const consensusOn = (store: Store, stock: Stock) => {
  const reports = reportsOn(store, stock);
  if (!reports.length) return null;
  const count = (advice: Report['advice']) => reports.filter((report) => report.advice === advice).length;
  const target = reports.reduce((sum, report) => sum + report.target, 0) / reports.length;
  return {
    buy: count('BUY'),
    hold: count('HOLD'),
    sell: count('SELL'),
    average_target_price: Math.round(target),
    expectation: returnOf(store, { stock, target }),
    recommendations: reports,
  };
};

/** Everything that is followed, whatever was written about last first. */
export const followedStocks = (store: Store) =>
  stocks
    .flatMap((stock) => {
      const [latest] = reportsOn(store, stock);
      return latest ? [{ stock, at: latest.at }] : [];
    })
    .toSorted((one, other) => other.at - one.at)
    .map(({ stock }) => stock);

/** A report by its id, also one that a newer one has replaced. */
export const findReport = (store: Store, id: string) => {
  const [houseCode, stockCode, day] = id.split('-');
  const house = HOUSES.find(({ code }) => code === houseCode);
  const stock = findStock(stockCode);
  if (!house || !stock || !follows(house, stock)) return undefined;
  const number = Number(day);
  const today = tradingDayAt(store.clock.now());
  const isKept = number <= today && number > today - KEPT && latestDay(house, stock, number) === number;
  return isKept ? reportOf(store, house, stock, number) : undefined;
};
