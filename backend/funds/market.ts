// What the funds do with the orders that customers have paid, or have given units for.
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { accounts } from '../savings/accounts.ts';
import { CONFIRMED_AFTER, SUBMITTED_AFTER, TRADED_AFTER } from './batches.ts';
import { findFund } from './catalogue.ts';
import { latestPriceOf } from './prices.ts';
import { accountOf, allOrders, unitsFor, type BuyOrder, type FundOrder, type SellOrder } from './records.ts';
import { proceedsOf } from './selling.ts';

/** The order's money becomes units, less the fee. */
const invest = (store: Store, order: BuyOrder, unitPrice: number, feeRate: number) => {
  const from = accounts.order(order.id);
  const fee = Math.round(order.amount * feeRate);
  move(store, { from, to: accounts.fees, amount: fee, memo: `${order.code} fee` });
  move(store, { from, to: OUTSIDE, amount: order.amount - fee, memo: `${order.code} invested` });
  Object.assign(order, { fee, units: unitsFor(order.amount - fee, unitPrice) });
};

/** Units become money, which stands in the order until it is paid. */
const redeem = (
  store: Store,
  order: SellOrder,
  { value, fee, tax, amount }: ReturnType<typeof proceedsOf>,
) => {
  const to = accounts.order(order.id);
  move(store, { from: OUTSIDE, to, amount: value, memo: `${order.code} redeemed` });
  move(store, { from: to, to: accounts.fees, amount: fee, memo: `${order.code} fee` });
  move(store, { from: to, to: accounts.tax, amount: tax, memo: `${order.code} tax` });
  Object.assign(order, { fee, tax, amount });
};

const trade = (store: Store, order: FundOrder, at: number) => {
  const fund = findFund(order.fundCode)!;
  const { price } = latestPriceOf(store, fund, at);
  order.unitPrice = price;
  if (order.side === 'buy') invest(store, order, price, fund.buyFeeRate);
  else redeem(store, order, proceedsOf(fund, order.lots, price, at));
  order.status = 'traded';
};

const confirm = (store: Store, order: FundOrder) => {
  const at = store.clock.now();
  order.executedAt = at;
  if (order.side === 'sell') return void (order.status = 'withdrawing');
  const { amount, units = 0, fundCode: name } = order;
  order.status = 'success';
  accountOf(store, order).lots.push({ units, cost: amount, at });
  return notify(store, order.customerId, 'fund_bought', { amount, name, link: `mf-buy-detail/${order.id}` });
};

/** Takes every order as far as its batch has come. */
export const followBatches = (store: Store) => {
  for (const order of allOrders(store)) {
    const { closesAt } = order;
    if (closesAt === undefined) continue;
    const isAfter = (seconds: number) => hasActed(store, 'funds', closesAt, seconds);
    if (order.status === 'waiting' && isAfter(0)) order.status = 'blocked';
    if (order.status === 'blocked' && isAfter(SUBMITTED_AFTER)) order.status = 'submitted';
    if (order.status === 'submitted' && isAfter(TRADED_AFTER))
      trade(store, order, closesAt + TRADED_AFTER * 1000);
    if (order.status === 'traded' && isAfter(CONFIRMED_AFTER)) confirm(store, order);
  }
};
