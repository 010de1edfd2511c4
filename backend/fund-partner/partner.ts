// The partner itself: what it sells, and on which terms.
import type { Store } from '../frame/store.ts';
import { batchOf, closingTime } from '../funds/batches.ts';
import { FUNDS, MIN_SELL_UNITS, PARTNER as ISSUER, type Fund } from '../funds/catalogue.ts';
import { latestPriceOf, yearGrowthOf } from '../funds/prices.ts';
import type { Language } from '../notifications/notify.ts';

export const PARTNER = { id: 'partner-dragon-capital', code: 'DRAGON_CAPITAL', name: ISSUER.name };

/** Acts on accounts and orders. */
export const ACTOR = 'fund partner';

/** Where customers pay it. */
export const BANK_ACCOUNT = {
  dest_account_number: '12210005588668',
  dest_account_owner: 'CTCP QUAN LY QUY DAU TU DRAGON CAPITAL VIET NAM',
  dest_bank_name: 'Ngân hàng TMCP Đầu tư và Phát triển Việt Nam',
};

export const LIMITS = { min: 100_000, max: 1_000_000_000 };

/** So many units must stay behind when not all of them are sold. */
export const MIN_REMAINING = 1;

/** What one sale may bring until the partner has raised the customer's limit. */
export const SELL_LIMIT = 500_000_000;

const SOLD = FUNDS.filter(({ issuer }) => issuer === ISSUER);
export const PARTNER_CODES = SOLD.map(({ code }) => code);

const idOf = ({ code }: Fund) => `dc-fund-${code.toLowerCase()}`;
export const findPartnerFund = (id: string) => SOLD.find((fund) => idOf(fund) === id);

export const toFund = (store: Store, fund: Fund, language: Language) => {
  const now = store.clock.now();
  const { price, date } = latestPriceOf(store, fund);
  const { blocked_at, traded_at, confirmed_at } = batchOf(closingTime(now));
  return {
    id: idOf(fund),
    created_at: new Date(fund.startedAt).toISOString(),
    updated_at: date,
    fund_id: fund.code,
    code: fund.code,
    name: fund.name[language],
    nav: price,
    nav_change_percent: null,
    nav_date: date,
    min_lump_sum_amount: LIMITS.min,
    type: fund.class,
    min_sell: MIN_SELL_UNITS,
    cut_off_time: blocked_at,
    trading_date: traded_at,
    cash_date: confirmed_at,
    ccq_date: confirmed_at,
    growth_one_year: yearGrowthOf(store, fund),
    logo_url: fund.issuer.image,
  };
};

export const toPartner = (store: Store, language: Language) => ({
  ...PARTNER,
  created_at: null,
  updated_at: null,
  status: 'ACTIVE',
  logo_url: ISSUER.image,
  funds: SOLD.map((fund) => toFund(store, fund, language)),
  /** Its bank pays out for free. */
  temp_selling_fee: 0,
});
