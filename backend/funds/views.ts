// Funds, accounts and orders as the schema's types show them.
import type { Resolvers } from '../frame/domain.ts';
import { address } from '../frame/links.ts';
import { pageOf } from '../frame/paging.ts';
import { chartOf } from '../stocks/market/charts.ts';
import { topStocksOf } from '../stocks/market/funds.ts';
import { batchOf, closingTime } from './batches.ts';
import { findFund, MIN_SELL_UNITS, sellFeesOf } from './catalogue.ts';
import { articlesOf, documentsOf, scheduleIn, textsOf } from './documents.ts';
import { favoritesOf } from './favorites.ts';
import { growthOf, historyOf, latestPriceOf } from './prices.ts';
import { ordersIn, readable, unitsIn, type FundOrder } from './records.ts';
import { feeRateOf } from './selling.ts';
import { totalsOf, worthOf } from './values.ts';

/**
 * Only undefined becomes null; a time of 0 would still be shown as a date. The text is in UTC.
 */
const time = (milliseconds: number | undefined) =>
  milliseconds === undefined ? null : new Date(milliseconds).toISOString();

/** One that is not paid yet goes into the next batch as soon as it is; one that has ended unpaid goes into none. */
const timesOf = ({ closesAt, status }: FundOrder, now: number) =>
  status === 'cancelled' ? null : batchOf(closesAt ?? closingTime(now));

/** The fields that buys and sells have alike. */
const orderFields = {
  type: ({ side }: FundOrder) => side,
  fee_amount: ({ fee }: FundOrder) => fee ?? null,
  unit_price: ({ unitPrice }: FundOrder) => unitPrice ?? null,
  // A buy has no units until they are known, hence the null. Otherwise they are cut, not rounded,
  // to two decimals: 10.129 is shown as 10.12.
  total_units: ({ units }: FundOrder) => (units === undefined ? null : readable(units)),
  created_at: ({ createdAt }: FundOrder) => time(createdAt),
  // For a sale this is when `payProceeds` paid the money out, so it is filled in after
  // `executed_at`; for a buy it is when the buy was paid.
  approved_at: ({ paidAt }: FundOrder) => time(paidAt),
  executed_at: ({ executedAt }: FundOrder) => time(executedAt),
  asset: ({ fundCode }: FundOrder) => findFund(fundCode),
};

/**
 * Resolvers that turn the stored records into the schema's fields. Orders are told apart by `side`
 * alone, and both kinds spread `orderFields` before adding what differs.
 */
export const viewFields: Resolvers = {
  FundOrder: { __resolveType: ({ side }) => (side === 'buy' ? 'BuyOrderResult' : 'SellOrderResult') },
  FundIssuer: { image: ({ image }, _, context) => address(image, context) ?? null },
  MutualFund: {
    name: ({ name }, _, { language }) => name[language],
    // A price gets its id from the fund and the date, so a client that caches by id keeps the
    // prices of two days apart.
    latest_unit_price: (fund, _, { store }) => {
      const { price, date } = latestPriceOf(store, fund);
      return { id: `${fund.code}-${date}`, unit_price: price, date };
    },
    growth_rates_by_months: (fund, _, { store }) => growthOf(store, fund),
    growth_rates: (fund, _, { store }) => growthOf(store, fund),
    // Without a signed-in customer the answer is false, and `customer.id` is never read.
    is_favorite: ({ code }, _, { store, customer }) =>
      !!customer && favoritesOf(store, customer.id).some((fund) => fund.code === code),
    trade_schedule: (_, __, { language }) => scheduleIn(language),
    // Buys and sells close in the same batches, so this and `next_sell_time` are worked out alike
    // from the present time.
    next_buy_time: (_, __, { store }) => batchOf(closingTime(store.clock.now())),
    next_sell_time: (_, __, { store }) => batchOf(closingTime(store.clock.now())),
    min_sell_units: () => MIN_SELL_UNITS,
    sell_fee_rate: (fund) =>
      sellFeesOf(fund).map(({ fromDays, toDays, rate }) => ({
        value: rate,
        from_days: fromDays,
        to_days: toDays,
      })),
    buy_fee_rate: ({ buyFeeRate }) => buyFeeRate,
    // The ids have the same form as in `latest_unit_price`, so one day's price has one id in both
    // places. Change them together.
    price_history: (fund, _, { store }) =>
      historyOf(store, fund).map((price) => ({ ...price, id: `${fund.code}-${price.date}` })),
    documents: (fund, _, context) => documentsOf(fund, context),
    related_articles: (_, __, context) => articlesOf(context),
    // The chart gives its growth in percent, while rates here are fractions: 12.5 becomes 0.125.
    top_stocks: (fund, _, { store }) =>
      topStocksOf(fund).map(({ stock, weight }) => ({
        code: stock.code,
        weight,
        year_growth_rate: chartOf(store, stock, '1Y').total_growth.growth_rate / 100,
      })),
    texts: (fund, _, context) => textsOf(fund, context),
  },
  BuyOrderResult: {
    ...orderFields,
    total_amount: ({ amount }) => amount,
    reward_amount: ({ rewardAmount }) => rewardAmount,
    prefix_code: ({ content }) => content,
    // Either is enough: the customer's word that the money was sent, or the money itself, which
    // may come without that word.
    confirmed_payment: ({ declaredAt, paidAt }) => !!(declaredAt ?? paidAt),
    partner_source: () => 'mavelo',
    batch_info: (order, _, { store }) => timesOf(order, store.clock.now()),
  },
  SellOrderResult: {
    ...orderFields,
    // Null until the sale has an amount. Unlike a buy's total, it is what remains after fee and
    // tax.
    total_amount: ({ amount }) => amount ?? null,
    tax_amount: ({ tax }) => tax ?? null,
    receive_method: ({ receiveMethod }) => receiveMethod,
    batch_info: (order, _, { store }) => timesOf(order, store.clock.now()),
  },
  MutualFundAccount: {
    // The lots are added up first and cut to two decimals afterwards: twice 1.005 units show as
    // 2.01, not as 2.
    total_units: ({ lots }) => unitsIn(lots),
    // Profit on the units still held, at the latest price; what sales have already brought is in
    // `net_profit`.
    total_profit: (account, _, { store }) => worthOf(store, account).profit,
    profit_rate: (account, _, { store }) => worthOf(store, account).rate,
    current_value: (account, _, { store }) => worthOf(store, account).value,
    // Counts executed sales only: 1,100,000 received for lots that cost 1,000,000 give 100,000 and
    // a rate of 0.1. Before the first sale the cost is 0, and the rate is 0 instead of NaN.
    net_profit: (account, _, { store }) => {
      const { profit, cost } = totalsOf(store, account);
      return { amount: profit, rate: cost ? profit / cost : 0 };
    },
    // One entry for each lot, since the rate depends on its age at this moment and changes as time
    // passes. The fund must be in the catalogue, or `feeRateOf` gets undefined.
    selling_fee_rate: ({ fundCode, lots }, _, { store }) =>
      lots.map((lot) => ({
        unit: lot.units,
        fee_rate: feeRateOf(findFund(fundCode)!, lot, store.clock.now()),
      })),
    asset: ({ fundCode }) => findFund(fundCode),
    trade_orders: (account, { input }, { store }) => {
      const { statuses } = input?.filter ?? {};
      // Without `statuses` every order passes, but an empty list lets none through.
      const orders = ordersIn(store, account).filter(({ status }) => !statuses || statuses.includes(status));
      // The totals cover the whole account, whatever the filter and the page leave out of the
      // list.
      const { deposited, received, profit } = totalsOf(store, account);
      return {
        ...pageOf(orders, input),
        total_deposit_amount: deposited,
        total_sell_amount: received,
        total_sell_profit_amount: profit,
      };
    },
  },
};
