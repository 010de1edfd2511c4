// Selling units: their money goes to the customer's bank account, or into flexible savings.
import { payOut } from '../bank/statement.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { notify } from '../notifications/notify.ts';
import { accounts } from '../savings/accounts.ts';
import { payIntoFlexible } from '../savings/term.ts';
import { checkRights } from '../savings/withdrawals.ts';
import { closingTime } from './batches.ts';
import { MIN_SELL_UNITS, sellFeesOf, type Fund } from './catalogue.ts';
import {
  accountsOf,
  allOrders,
  nextNumber,
  rounded,
  splitLots,
  sumOf,
  unitsIn,
  valueAt,
  type Lot,
  type ReceiveMethod,
  type SellOrder,
} from './records.ts';

const TAX_RATE = 0.001;
/** In seconds. */
const PAID_AFTER = 5;

/** The part of a sale that stays as a fee, by how long the units were held. */
export const feeRateOf = (fund: Fund, { at }: Lot, now: number) => {
  // Only full days count: 29 days and 23 hours make 29, so a lot reaches its next tier when the
  // last day is over.
  const days = Math.floor((now - at) / DAY);
  // The last tier that has been reached wins, which needs the tiers sorted by `fromDays` from low
  // to high. If none is reached, there is no fee.
  return sellFeesOf(fund).findLast(({ fromDays }) => fromDays <= days)?.rate ?? 0;
};

/** What units bring at a price, in whole dong. */
export const proceedsOf = (fund: Fund, lots: Lot[], unitPrice: number, now: number) => {
  const value = valueAt(unitPrice, lots);
  // Every lot has a rate of its own by its age. The sum is rounded once, not lot by lot, so many
  // small lots add no rounding errors.
  const fee = Math.round(sumOf(lots.map((lot) => lot.units * unitPrice * feeRateOf(fund, lot, now))));
  const tax = Math.round(value * TAX_RATE);
  // All parts are whole dong, so amount, fee and tax add up to the value again. 100 units at
  // 12,345.67 with a fee of 1%: 1,234,567 less 12,346 and 1,235 leaves 1,220,986.
  return { value, fee, tax, amount: value - fee - tax };
};

export interface SellWish {
  accountId: string;
  units: number;
  receiveMethod: string;
}

const isReceiveMethod = (method: string): method is ReceiveMethod =>
  ['bank_transfer', 'flexible_savings'].includes(method);

export const createSellOrder = (store: Store, customer: Customer, wish: SellWish) => {
  const { accountId, units, receiveMethod } = wish;
  // Only the customer's own accounts are searched, so the id of somebody else's is answered like
  // one that doesn't exist.
  const account =
    accountsOf(store, customer.id).find(({ id }) => id === accountId) ?? refuse('fund_account_not_found');
  // Cut to two decimals, as `splitLots` expects it: of 10.12345678 units 10.12 can be sold, and a
  // wish for exactly 10.12 takes out all 10.12345678.
  const held = unitsIn(account.lots);
  checkRights(customer);
  if (!isReceiveMethod(receiveMethod)) return refuse('receive_method_not_offered');
  // The negated comparison refuses NaN too. So is a number with more than two decimals, as 10.123
  // isn't 10.12.
  if (!(units >= MIN_SELL_UNITS) || units !== rounded(units)) refuse('fund_units_too_few');
  if (units > held) refuse('fund_units_not_enough');
  const { taken, kept } = splitLots(account.lots, units);
  // The number is derived from the count of orders, so it has to be taken before this order is
  // pushed.
  const number = nextNumber(store);
  const now = store.clock.now();
  const order: SellOrder = {
    id: `mf-order-${number}`,
    code: `MF${number}`,
    side: 'sell',
    status: 'blocked',
    accountId,
    customerId: customer.id,
    fundCode: account.fundCode,
    lots: taken,
    units,
    receiveMethod,
    createdAt: now,
    closesAt: closingTime(now),
  };
  // The units leave the account together with the order's creation; if they stayed, `fundAssets`
  // would count them twice.
  account.lots = kept;
  allOrders(store).push(order);
  return order;
};

/** Pays the money of sold units. */
export const payProceeds = (store: Store) => {
  for (const order of allOrders(store)) {
    if (order.side !== 'sell' || order.status !== 'withdrawing' || order.executedAt === undefined) continue;
    if (!hasActed(store, 'payouts', order.executedAt, PAID_AFTER)) continue;
    const { customerId, code, amount = 0 } = order;
    const from = accounts.order(order.id);
    const at = store.clock.now();
    // A later call skips whatever is no longer `withdrawing`, so this change of status is what
    // keeps an order from being paid twice.
    Object.assign(order, { status: 'success', paidAt: at });
    if (order.receiveMethod === 'flexible_savings') {
      payIntoFlexible(store, order, { from, amount, at, description: 'convert_from_mf' });
      continue;
    }
    payOut(store, { from, customerId, amount, code });
    const link = `mf-sell-detail/${order.id}` as const;
    notify(store, customerId, 'fund_sold', { amount, name: order.fundCode, link });
  }
};
