// What a company earns, owns and pays out, how much of it is traded, and what follows for its share.
import type { Store } from '../../frame/store.ts';
import { boundsOf, noise, previousClose, priceOf, stepOf } from './prices.ts';
import { CLOSES, tradingDayAt, tradingDays } from './sessions.ts';
import { stocks, type Industry, type Stock } from './stocks.ts';

/** Usual price for a dong of profit and of own capital, and the share of the price that is paid out in a year. */
const USUAL: Partial<Record<Industry, { pe: number; pb: number; yield: number }>> = {
  banks: { pe: 9.5, pb: 1.6, yield: 0.02 },
  realEstate: { pe: 16, pb: 1.9, yield: 0.012 },
  technology: { pe: 21, pb: 4.6, yield: 0.022 },
  retail: { pe: 18, pb: 3.4, yield: 0.015 },
  consumer: { pe: 17.5, pb: 3.8, yield: 0.045 },
  materials: { pe: 14, pb: 1.8, yield: 0.024 },
  energy: { pe: 13, pb: 1.9, yield: 0.035 },
  transport: { pe: 17, pb: 3.1, yield: 0 },
  finance: { pe: 15, pb: 2.1, yield: 0.03 },
};

/** Per share, in dong; a fund has no such figures. */
const perShare = ({ code, industry, usualPrice }: Stock) => {
  const usual = USUAL[industry];
  const varied = (figure: string, width: number) => 1 + noise(`${code} ${figure}`, 0) * width;
  return (
    usual && {
      earnings: usualPrice / (usual.pe * varied('pe', 0.35)),
      capital: usualPrice / (usual.pb * varied('pb', 0.35)),
      dividend: Math.round((usualPrice * usual.yield * varied('yield', 0.6)) / 100) * 100,
    }
  );
};

/** How dear a share is beside what the company earns and owns. */
export const ratiosOf = (store: Store, stock: Stock) => {
  const price = priceOf(store, stock.code);
  const figures = perShare(stock);
  return (
    figures && {
      pe: price / figures.earnings,
      pb: price / figures.capital,
      yield: figures.dividend / price,
    }
  );
};

/** The same over an industry. Its smaller companies, which aren't traded here, widen the range. */
export const metricsOf = (store: Store, industry: Industry) => {
  const usual = USUAL[industry];
  if (!usual) return null;
  const range = (ratio: 'pe' | 'pb') => {
    const known = stocks
      .filter((stock) => stock.industry === industry)
      .map((stock) => ratiosOf(store, stock)![ratio]);
    return {
      average: known.reduce((sum, value) => sum + value, 0) / known.length,
      most: Math.max(usual[ratio] * 1.8, ...known),
      least: Math.min(usual[ratio] * 0.5, ...known),
    };
  };
  return { pe: range('pe'), pb: range('pb') };
};

/** The share of a company that changes hands on a usual day. */
const TURNOVER = 0.0012;
const LOT = 100;

/** The exchange trades hundreds of shares. */
export const inLots = (count: number) => Math.round(count / LOT) * LOT;

const volumeOn = ({ code, shares }: Stock, day: number) =>
  shares * 1e6 * TURNOVER * Math.exp(noise(`${code} volume`, day) * 0.6);

/** Shares that have changed hands on a day until some part of it was over: most do at its start and its end. */
export const volumeUntil = (stock: Stock, day: number, share: number) =>
  inLots(volumeOn(stock, day) * (share + Math.sin(2 * Math.PI * share) * 0.11));

const DAYS = { W: 5, M: 21, Q: 63, Y: 250 };
const PERIODS = ['W', 'M', 'Q', 'Y'] as const;

/** By how much a price has changed over a period, in percent. */
export const changeOver = (store: Store, code: string, period: keyof typeof DAYS) => {
  const day = tradingDayAt(store.clock.now()) - DAYS[period];
  const before = priceOf(store, code, tradingDays()[day]! + CLOSES);
  return ((priceOf(store, code) - before) * 100) / before;
};

/** The three best prices that buyers offer, and that sellers ask for, with their shares. */
const depthOf = (store: Store, stock: Stock) => {
  const price = priceOf(store, stock.code);
  const { floor, ceiling } = boundsOf(store, stock.code);
  const minute = Math.floor(store.clock.now() / 60_000);
  return [1, 2, 3].flatMap((level) =>
    (['Bid', 'Offer'] as const).flatMap((side) => {
      const away = side === 'Bid' ? 1 - level : level;
      const offered = price + away * stepOf(stock, price);
      if (offered < floor || offered > ceiling) return [];
      const part = 1.2 + noise(`${stock.code} ${side} ${level}`, minute);
      return [
        [`Best${level}${side}`, offered],
        [`Best${level}${side}Vol`, inLots((volumeOn(stock, 0) * part) / 300)],
      ] as const;
    }),
  );
};

/** A stock's key figures by the code that the exchange gives them. */
export const statsOf = (store: Store, stock: Stock): (readonly [code: string, value: number])[] => {
  const { code, shares } = stock;
  const { floor, ceiling } = boundsOf(store, code);
  const ratios = ratiosOf(store, stock);
  const figures = perShare(stock);
  const today = tradingDayAt(store.clock.now());
  const volumes = Array.from({ length: DAYS.M }, (_, index) => volumeOn(stock, today - 1 - index));
  return [
    ['FloorPrice', floor],
    ['BasicPrice', previousClose(store, code)],
    ['CeilingPrice', ceiling],
    ['MarketCapital', priceOf(store, code) * shares * 1e6],
    ['AvgVolM', Math.round(volumes.reduce((sum, volume) => sum + volume, 0) / volumes.length)],
    ...(ratios && figures
      ? ([
          ['EPS', Math.round(figures.earnings)],
          ['PE', ratios.pe],
          ['PB', ratios.pb],
          ['Dividend', figures.dividend],
          ['Yield', ratios.yield],
        ] as const)
      : []),
    ...PERIODS.map((period) => [`PerChange${period}`, changeOver(store, code, period)] as const),
    ...depthOf(store, stock),
  ];
};
