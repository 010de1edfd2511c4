// What an order for a basket of stocks may cost.

interface BasketStock {
  latestPrice?: number | null;
  /** The stock's share of the basket: 0.25 is a quarter. */
  weight: number;
}

/** No stock of a basket is bought for more shares in one order. */
const MOST_SHARES = 99;

/** What the whole basket costs when so many shares of one stock are in it, for each stock with a price. */
const costsFor = (stocks: readonly BasketStock[], shares: number) =>
  stocks.flatMap(({ latestPrice, weight }) => (latestPrice ? [(latestPrice * shares) / weight] : []));

/** The least amount that buys so many shares of every stock. */
export const getMinimumAmountToInput = (stocks: readonly BasketStock[], shares = 1) =>
  Math.max(0, ...costsFor(stocks, shares));

export const getMaximumAmountToInput = (stocks: readonly BasketStock[]) => {
  const costs = costsFor(stocks, MOST_SHARES);
  return costs.length ? Math.min(...costs) : 0;
};

const TRANSFER_FEE = 0.00027;

/** The price of an order that moves shares between two accounts. */
export const calculatePlacePrice = (price: number) => Math.round((price - price * TRANSFER_FEE) * 10) / 10;
