// Our own funds that hold a stock.
import { FUNDS } from '../../portfolio/funds.ts';
import { noise } from './prices.ts';
import type { Stock } from './stocks.ts';

/** The largest part of a fund that one stock may be. */
const MOST = 0.12;

/** Those that buy stocks at all. */
export const STOCK_FUNDS = FUNDS.filter((fund) => fund.class !== 'safe');

export const fundsWith = (stock: Stock) =>
  (stock.industry === 'funds' ? [] : STOCK_FUNDS).flatMap((fund) => {
    const weight = noise(`${fund.code} ${stock.code}`, 0) * MOST;
    const year = fund.growth_rates_by_months.at(-1)?.value ?? null;
    return weight > 0 ? [{ fund, weight, year }] : [];
  });
