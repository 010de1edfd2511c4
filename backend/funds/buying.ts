// Buying units: by bank transfer, from flexible savings, or with the reward alone.
import { sharedFirst } from '../bank/accounts.ts';
import type { AwaitedTransfer } from '../bank/transfers.ts';
import { payUntil } from '../bank/unpaid.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { accounts } from '../savings/accounts.ts';
import { payFromFlexible } from '../savings/flexible.ts';
import { saveInstead } from '../savings/orders.ts';
import { checkReward, showReward } from '../savings/rewards.ts';
import { checkIdentity } from '../savings/withdrawals.ts';
import { findFund } from './catalogue.ts';
import { closingTime } from './batches.ts';
import { allOrders, isUnpaid, nextNumber, openAccount, ordersOf, type BuyOrder } from './records.ts';

export const LIMITS = { min: 100_000, max: 10_000_000_000 };

export interface BuyWish {
  fundId: string;
  amount: number;
  rewardAmount: number;
  isFromSavings: boolean;
}

const due = ({ amount, rewardAmount }: BuyOrder) => amount - rewardAmount;

/** The money is there: the order goes into the next batch, and the customer is an investor. */
const paid = (store: Store, customer: Customer, order: BuyOrder) => {
  order.paidAt = store.clock.now();
  order.closesAt = closingTime(order.paidAt);
  if (customer.status !== 'cheating') customer.status = 'invested';
  customer.invested_status = { ...customer.invested_status, mutual_fund: true };
};

export const createBuyOrder = (store: Store, customer: Customer, wish: BuyWish) => {
  const { fundId, amount, rewardAmount, isFromSavings } = wish;
  const fund = findFund(fundId) ?? refuse('fund_not_found');
  if (!Number.isSafeInteger(amount) || amount < LIMITS.min) refuse('amount_too_small');
  if (amount > LIMITS.max) refuse('amount_too_large');
  checkReward(store, customer.id, { rewardAmount, amount });
  if (isFromSavings) checkIdentity(store, customer);
  const number = nextNumber(store);
  const order: BuyOrder = {
    id: `mf-order-${number}`,
    code: `MF${number}`,
    content: `MVLMF${number}`,
    side: 'buy',
    status: 'waiting',
    accountId: openAccount(store, customer.id, fund.code).id,
    customerId: customer.id,
    fundCode: fund.code,
    amount,
    rewardAmount,
    createdAt: store.clock.now(),
  };
  const to = accounts.order(order.id);
  if (isFromSavings)
    payFromFlexible(store, {
      customerId: customer.id,
      amount: due(order),
      to,
      code: order.code,
      description: 'saving_withdraw_to_mutual_fund',
    });
  move(store, { from: accounts.reward(customer.id), to, amount: rewardAmount, memo: `${order.code} reward` });
  showReward(store, customer);
  allOrders(store).push(order);
  if (isFromSavings || due(order) === 0) paid(store, customer, order);
  return order;
};

/** The customer says that the money was sent; answers whether such an order is there. */
export const declareSent = (store: Store, customer: Customer, id: string | null | undefined) => {
  const order = ordersOf(store, customer.id).find((one) => one.id === id);
  if (order?.side !== 'buy') return false;
  if (order.status === 'cancelled') refuse('order_cancelled');
  order.declaredAt ??= store.clock.now();
  return true;
};

/** A customer's orders that wait for money, the latest first. */
export const unpaidBuys = (store: Store, customerId: string) =>
  ordersOf(store, customerId).flatMap((order) => (order.side === 'buy' && isUnpaid(order) ? order : []));

/** A customer's orders that ended unpaid. */
export const expiredBuys = (store: Store, customerId: string) =>
  ordersOf(store, customerId).flatMap((order) =>
    order.side === 'buy' && order.status === 'cancelled' ? order : [],
  );

/** Ends what nobody has paid for in time; its reward goes back. */
export const endUnpaid = (store: Store) => {
  for (const order of allOrders(store)) {
    const customer = store.customers.get(order.customerId);
    if (order.side !== 'buy' || !isUnpaid(order) || !customer) continue;
    const end = payUntil(order.createdAt, order.declaredAt);
    if (end > store.clock.now()) continue;
    Object.assign(order, { status: 'cancelled', cancelledAt: end });
    const [from, to] = [accounts.order(order.id), accounts.reward(customer.id)];
    move(store, { from, to, amount: order.rewardAmount, memo: `${order.code} cancelled`, at: end });
    showReward(store, customer);
    const link = `mf-buy-detail/${order.id}` as const;
    notify(store, customer.id, 'fund_unpaid', { amount: due(order), name: order.fundCode, link, at: end });
  }
};

/** Money that comes after the order's end goes into flexible savings. */
const receive = (store: Store, customer: Customer, order: BuyOrder, memo: string) => {
  const amount = due(order);
  if (order.status === 'cancelled') {
    order.lateAt = store.clock.now();
    return saveInstead(store, customer, { amount, code: order.code });
  }
  move(store, { from: OUTSIDE, to: accounts.order(order.id), amount, memo });
  return paid(store, customer, order);
};

export const awaitedTransfers = (store: Store): AwaitedTransfer[] =>
  allOrders(store).flatMap((order) => {
    const customer = store.customers.get(order.customerId);
    if (!customer || order.side !== 'buy' || order.paidAt || order.lateAt) return [];
    return {
      id: order.id,
      customerId: customer.id,
      accountNumbers: sharedFirst(customer),
      amount: due(order),
      content: order.content,
      sentAt: order.declaredAt,
      endedAt: order.cancelledAt,
      receive: ({ content }) => receive(store, customer, order, content),
    };
  });
