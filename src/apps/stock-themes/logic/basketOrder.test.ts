/*
 * Checks the limits of a basket order, how an amount is split into shares, and which stocks can be
 * bought or sold.
 */
import type { ThemeBasketPortfolioItem, Theme } from '../api/theme';
import { boundsOf, sellableItems, spread, stocksToBuy } from './basketOrder';

const stocks = [
  { id: '1', code: 'A', latestPrice: 25_300, weight: 0.4 },
  { id: '2', code: 'B', latestPrice: 81_000, weight: 0.35 },
  { id: '3', code: 'C', latestPrice: 12_650, weight: 0.25 },
];

test('an order moves at least one share of each stock and at most 99', () => {
  // One share of B needs the most: 81,000 / 0.35 = 231,428.6, rounded up. C reaches 99 shares
  // first: 99 × 12,650 / 0.25 = 5,009,400.
  expect(boundsOf(stocks)).toEqual({ minimum: 231_429, maximum: 5_009_400 });
  expect(boundsOf([{ id: '1', code: 'A', latestPrice: 500, weight: 1 }])).toEqual({
    minimum: 500,
    maximum: 49_500,
  });
  // For A: 1,000,000 × 0.4 / 25,300 = 15.8103 shares.
  expect(spread(1_000_000, stocks).map(({ quantity }) => quantity.toFixed(4))).toEqual([
    '15.8103',
    '4.3210',
    '19.7628',
  ]);
  expect(spread(1_000_000, [{ id: '4', code: 'D', latestPrice: 0, weight: 0.5 }])).toEqual([]);
});

test('a stock that the price list lacks keeps nobody from buying its theme, but a missing list does', () => {
  const theme = {
    stock_portfolio_items: stocks.map(({ id, weight, code }) => ({
      stock_asset_id: id,
      weight,
      stock_asset: { code },
    })),
  } as Theme;
  const prices = stocks.map(({ id, latestPrice }) => ({ id, price_data: { latest_price: latestPrice } }));
  expect(stocksToBuy(theme, prices)).toEqual(stocks);
  // The remaining weights aren't scaled up: B and C keep 0.35 and 0.25.
  expect(stocksToBuy(theme, prices.slice(1))).toEqual(stocks.slice(1));
  expect(stocksToBuy(theme, [])).toBeUndefined();
});

test('what can not be sold now is left out of a sale', () => {
  // Half a share is enough to count as sellable.
  const items = [{ sellable_quantity: 0 }, { sellable_quantity: 0.5 }] as ThemeBasketPortfolioItem[];
  expect(sellableItems(items)).toEqual([{ sellable_quantity: 0.5 }]);
});
