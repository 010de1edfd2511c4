// What the market as a whole has done.
import type { Store } from '../../frame/store.ts';
import { previousClose, priceOf } from './prices.ts';
import { stocks, type Stock } from './stocks.ts';

interface Index {
  code: string;
  name: string;
  exchange: Stock['exchange'];
  /** What it stands at when every stock has its usual price. */
  usual: number;
  has: (stock: Stock) => boolean;
}

const INDEXES: Index[] = [
  {
    code: 'VN-Index',
    name: 'VN-Index',
    exchange: 'HOSE',
    usual: 1680,
    has: ({ exchange, industry }) => exchange === 'HOSE' && industry !== 'funds',
  },
  { code: 'VN30', name: 'VN30-Index', exchange: 'HOSE', usual: 1920, has: ({ isLarge }) => isLarge },
  ...(
    [
      ['VNFIN', 'VNFINLEAD', 2350, ['banks']],
      ['VNREAL', 'VN Real Estate', 1890, ['realEstate']],
      ['VNCONS', 'VN Consumer Staples', 940, ['consumer', 'retail']],
    ] as const
  ).map(([code, name, usual, industries]) => ({
    code,
    name,
    exchange: 'HOSE' as const,
    usual,
    has: ({ industry }: Stock) => industries.some((one) => one === industry),
  })),
  {
    code: 'HNX-Index',
    name: 'HNX-Index',
    exchange: 'HNX',
    usual: 268,
    has: ({ exchange }) => exchange === 'HNX',
  },
];

const worthOf = (parts: readonly Stock[], priceFor: (stock: Stock) => number) =>
  parts.reduce((sum, stock) => sum + priceFor(stock) * stock.shares, 0);

/** The indexes of an exchange, by what their companies are worth together. */
export const indexesOf = (store: Store, exchange: string) =>
  INDEXES.filter((index) => index.exchange === exchange).map(({ code, name, usual, has }) => {
    const parts = stocks.filter(has);
    const usualWorth = worthOf(parts, ({ usualPrice }) => usualPrice);
    const points = (priceFor: (store: Store, code: string) => number) =>
      (worthOf(parts, (stock) => priceFor(store, stock.code)) / usualWorth) * usual;
    const [now, before] = [points(priceOf), points(previousClose)];
    const [latest_price, change] = [now, now - before].map((value) => Math.round(value * 100) / 100);
    return {
      code,
      name,
      exchange,
      price_data: { latest_price, change, percentage_change: (now / before - 1) * 100 },
    };
  });

/** What the VN-Index stood at. */
export const marketLevel = (store: Store, at: number) => {
  const { usual, has } = INDEXES[0]!;
  const parts = stocks.filter(has);
  const usualWorth = worthOf(parts, ({ usualPrice }) => usualPrice);
  return (worthOf(parts, ({ code }) => priceOf(store, code, at)) / usualWorth) * usual;
};
