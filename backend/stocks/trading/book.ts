// The one book of orders: how an order enters it, and how it ends without being filled.
import { refuse } from '../../frame/errors.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { balanceOf, move } from '../../ledger/ledger.ts';
import { notify } from '../../notifications/notify.ts';
import { accounts as savings } from '../../savings/accounts.ts';
import { showReward } from '../../savings/rewards.ts';
import {
  accounts,
  isOpen,
  openOrdersOf,
  ordersOf,
  portfolioOf,
  shares,
  stateOf,
  sumOf,
  type Order,
  type OrderStatus,
  type StockAccount,
} from './records.ts';

/**
 * Counted up before use: the first order of a store is `stock-order-26120001`.
 */
const numbers = defineState('stocks.order-numbers', () => ({ last: 26_120_000 }));

/**
 * What an order can't do without; any other field may be given to replace a default of
 * `recordOrder`.
 */
type New = Pick<Order, 'code' | 'side' | 'kind' | 'quantity' | 'price' | 'opensAt' | 'endsAt'> &
  Partial<Order>;

/**
 * Only writes the order down. The money named in `held` isn't moved here, so whoever calls has to
 * put it into the order's ledger account.
 */
export const recordOrder = (store: Store, account: StockAccount, order: New): Order => {
  const { orders, open } = stateOf(store);
  const now = order.createdAt ?? store.clock.now();
  // The order of the fields matters: what the caller gives comes after the defaults and wins over
  // them, while the id comes last, so that no caller can set it.
  const recorded: Order = {
    accountId: account.id,
    customerId: account.customerId,
    createdAt: now,
    updatedAt: now,
    status: 'QUEUED',
    amount: null,
    cancellableAt: null,
    seenUntil: order.opensAt,
    held: { value: 0, fee: 0, reward: 0 },
    origin: 'I',
    ...order,
    id: `stock-order-${(numbers(store).last += 1)}`,
  };
  orders.set(recorded.id, recorded);
  // `open` is an index beside `orders`: an order enters it here and leaves it in `closeOrder`, so
  // the two must change together.
  if (isOpen(recorded)) open.add(recorded.id);
  return recorded;
};

/** Takes an order out of the open ones, and gives back the money that it held. */
export const closeOrder = (store: Store, order: Order, status: OrderStatus, at = store.clock.now()) => {
  Object.assign(order, { status, updatedAt: at });
  stateOf(store).open.delete(order.id);
  const from = accounts.order(order.id);
  const memo = `${order.id} closed`;
  // Reward money goes back to the rewards first, as far as the order still has it. Of 1,000,000
  // with a reward of 50,000, 50,000 returns there and 950,000 to the cash; if just 30,000 is left,
  // all of it goes to the rewards.
  const reward = Math.min(order.held.reward, balanceOf(store, from));
  move(store, { from, to: savings.reward(order.customerId), amount: reward, memo, at });
  // The balance is read again after the reward has left, so this takes exactly the rest and the
  // order's ledger account ends empty.
  move(store, { from, to: accounts.cash(order.accountId), amount: balanceOf(store, from), memo, at });
  const customer = store.customers.get(order.customerId);
  if (customer && reward) showReward(store, customer);
};

/** An order ends, and the customer didn't ask for it. */
export const dropOrder = (store: Store, order: Order, status: 'REJECTED' | 'EXPIRED', at?: number) => {
  // An `at` that is undefined falls back to the present in `closeOrder`.
  closeOrder(store, order, status, at);
  const { missing: amount, code: name } = order;
  // An order that ends with an amount missing is reported as unpaid, one without as expired. A
  // rejection has its own news, whatever is missing.
  const unfilled = amount ? 'stock_order_unpaid' : 'stock_order_expired';
  const link = portfolioOf(stateOf(store).accounts.get(order.accountId)!);
  const news = status === 'REJECTED' ? 'stock_order_rejected' : unfilled;
  notify(store, order.customerId, news, { amount, name, link, at });
};

export const cancelOrder = (store: Store, order: Order) => {
  if (order.status !== 'QUEUED') refuse('only_cancel_queued_order');
  // Without a deadline a queued order can be cancelled at any time; at the very moment of the
  // deadline it is already too late.
  if (order.cancellableAt !== null && order.cancellableAt <= store.clock.now())
    refuse('can_not_cancel_order');
  closeOrder(store, order, 'CANCELLED');
};

/** Refuses an order that isn't there, or is in another account. */
export const ownOrder = (store: Store, account: StockAccount | undefined, id: string) =>
  (account && ordersOf(store, account.id).find((order) => order.id === id)) ?? refuse('order_not_found');

/** The shares that open sales wait to sell. */
export const waitingToSell = (store: Store, { id }: StockAccount, code: string) =>
  sumOf(
    openOrdersOf(store, id)
      .filter((order) => order.side === 'SELL' && order.code === code)
      .map(({ quantity }) => quantity ?? 0),
  );

export const sellableOf = (store: Store, account: StockAccount, code: string) => {
  const held = account.holdings.find((holding) => holding.code === code)?.quantity ?? 0;
  // Holdings still include the shares that open sales wait for, so these are taken off, or the
  // same shares could be sold twice. With 300 held and 100 waiting, 200 are left.
  return shares(held - waitingToSell(store, account, code));
};
