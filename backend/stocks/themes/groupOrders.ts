// Baskets of stocks: bought, sold or put in order again with one order a stock.
import { callerOf, type Context } from '../../frame/context.ts';
import { refuse } from '../../frame/errors.ts';
import { Followers } from '../../frame/followers.ts';
import { definePassingState, type Store } from '../../frame/store.ts';
import { priceOf } from '../market/prices.ts';
import { sessionAt } from '../market/sessions.ts';
import { findStock } from '../market/stocks.ts';
import { feeRateOf } from '../trading/costs.ts';
import { iso, toOrder } from '../trading/orderService.ts';
import { placeOrder } from '../trading/placing.ts';
import {
  accountOf,
  cashIn,
  isOpen,
  stateOf,
  sumOf,
  type GroupOrder,
  type Order,
  type OrderStatus,
  type Wish,
} from '../trading/records.ts';
import { basketOf, itemsOf } from './baskets.ts';
import { weightsAt, type Theme } from './catalogue.ts';

/** Between two stocks of a basket the market takes so long. */
const PAUSE = 1500;
/** Shares of one stock in an order. The phone asks for one at least; by now the price may be another. */
const LEAST = 0.9;
const MOST = 100;
/** In dong: smaller orders for a stock are refused. */
const LEAST_VALUE = 10_000;

const ordersOf = (store: Store, { orderIds }: GroupOrder) =>
  orderIds.map((id) => stateOf(store).orders.get(id)!);

/** A group is over when all its orders are; it counts as filled when any of them was. */
const statusOf = (orders: Order[]): OrderStatus => {
  const open = orders.find(isOpen);
  if (open) return open.status;
  return orders.some(({ fill }) => fill) ? 'FULLY_FILLED' : (orders[0]?.status ?? 'CANCELLED');
};

export const isPending = (store: Store, customerId: string, themeId: string) =>
  stateOf(store).groupOrders.some(
    (group) =>
      group.customerId === customerId && group.themeId === themeId && ordersOf(store, group).some(isOpen),
  );

const ownAccountOf = (store: Store, customerId: string) =>
  accountOf(store, { id: customerId }, 'own') ?? refuse('frs_account_not_found');

/** Places one order for each stock. */
export const placeOrders = (store: Store, customerId: string, wishes: Wish[]) => {
  const customer = store.customers.get(customerId) ?? refuse('user_not_found');
  const account = ownAccountOf(store, customerId);
  return wishes.map((wish) => placeOrder(store, customer, account, wish).id);
};

/** Notes that orders belong together. */
export const recordGroup = (store: Store, group: Omit<GroupOrder, 'id'>) => {
  const { groupOrders } = stateOf(store);
  const recorded = { ...group, id: `group-order-${String(groupOrders.length + 1).padStart(8, '0')}` };
  groupOrders.push(recorded);
  return recorded;
};

/** A value in whole dong may lack a fraction of what the shares are worth. */
const hundredths = (quantity: number) => Math.floor(quantity * 100 + 0.01) / 100;

const checkTrading = (store: Store, customerId: string, themeId: string) => {
  if (sessionAt(store.clock.now()).status !== 'OPENING') refuse('tmt_market_is_closed');
  if (isPending(store, customerId, themeId)) refuse('tmt_still_basket_group_order_is_pending');
};

/** Buys a basket for an amount that pays the fees, too. Either all its orders can be placed, or none is. */
export const buyBasket = (store: Store, customerId: string, theme: Theme, amount: number) => {
  checkTrading(store, customerId, theme.id);
  const account = ownAccountOf(store, customerId);
  if (!Number.isSafeInteger(amount) || amount <= 0) refuse('tmt_order_amount_out_of_range');
  const wishes = Object.entries(weightsAt(theme, store.clock.now())).map(([code, weight], index) => ({
    code,
    side: 'BUY' as const,
    amount: Math.floor((amount * weight) / (1 + feeRateOf('own'))),
    after: (index + 1) * PAUSE,
  }));
  for (const { code, amount: part } of wishes) {
    const quantity = part / priceOf(store, code);
    if (!findStock(code)?.isOnSale) refuse('tmt_stock_asset_not_found');
    if (quantity < LEAST || quantity >= MOST || part < LEAST_VALUE) refuse('tmt_order_amount_out_of_range');
  }
  if (amount > cashIn(store, account)) refuse('tmt_buying_power_not_enough');
  const orderIds = placeOrders(store, customerId, wishes);
  return recordGroup(store, { customerId, themeId: theme.id, side: 'BUY', amount, orderIds });
};

interface Sale {
  customerId: string;
  themeId: string;
  amount?: number;
}

const sell = (store: Store, sale: Sale, parts: [code: string, quantity: number][]) =>
  recordGroup(store, {
    ...sale,
    side: 'SELL',
    orderIds: placeOrders(
      store,
      sale.customerId,
      parts.map(([code, quantity], index) => ({ code, side: 'SELL', quantity, after: (index + 1) * PAUSE })),
    ),
  });

/** Sells of each stock what makes up its part of the amount. */
export const sellBasket = (store: Store, customerId: string, themeId: string, amount: number) => {
  checkTrading(store, customerId, themeId);
  const items = itemsOf(store, basketOf(store, customerId, themeId)).filter(({ sellable }) => sellable > 0);
  if (!items.length) refuse('tmt_theme_basket_not_found');
  if (!Number.isSafeInteger(amount) || amount <= 0) refuse('tmt_order_amount_out_of_range');
  const parts = items.map(({ code, weight, price, sellable }): [string, number] => {
    const quantity = hundredths((amount * weight) / price);
    if (quantity < LEAST || quantity > MOST) refuse('tmt_order_amount_out_of_range');
    // A hair more than there is may be asked for when a price has just fallen.
    if (quantity > sellable * 1.02) refuse('tmt_invalid_sellable_quantity');
    return [code, Math.min(quantity, sellable)];
  });
  return sell(store, { customerId, themeId, amount }, parts);
};

/** No order is larger than this, so much of a stock is sold with several. */
export const inPieces = (code: string, quantity: number): [string, number][] =>
  quantity > MOST
    ? [[code, MOST], ...inPieces(code, Number((quantity - MOST).toFixed(2)))]
    : [[code, quantity]];

export const sellAll = (store: Store, customerId: string, themeId: string) => {
  checkTrading(store, customerId, themeId);
  const items = itemsOf(store, basketOf(store, customerId, themeId)).filter(({ sellable }) => sellable > 0);
  if (!items.length) refuse('tmt_invalid_sellable_quantity');
  return sell(
    store,
    { customerId, themeId },
    items.flatMap(({ code, sellable }) => inPieces(code, sellable)),
  );
};

export const toGroupOrder = (group: GroupOrder, store: Store) => {
  const { id, customerId, themeId, side, amount } = group;
  const orders = ordersOf(store, group);
  const filled = orders.flatMap(({ fill }) => fill ?? []);
  const created_at = iso(orders[0]?.createdAt);
  const updated_at = iso(Math.max(0, ...orders.map((order) => order.updatedAt)));
  const views = orders.map(toOrder);
  return {
    id,
    created_at,
    updated_at,
    group_order_id: id,
    group_order: {
      id,
      bidask_type: side,
      status: statusOf(orders),
      ordered_amount: amount ?? null,
      commission: sumOf(filled.map(({ fee }) => fee)),
      tax_amount: sumOf(filled.map(({ tax }) => tax)),
      total_amount_placed: sumOf(filled.map(({ value }) => value)),
      total_pending_amount: sumOf(views.map((view) => view.total_pending_amount ?? 0)),
      total_order_count: orders.length,
      fully_filled_order_count: filled.length,
      executed_order_count: filled.length,
      created_at,
      updated_at,
      cancellable_at: iso(orders.find(isOpen)?.cancellableAt),
      orders: views,
    },
    theme_basket: basketOf(store, customerId, themeId),
  };
};

export const groupOrdersOf = (context: Context) => {
  const { id } = callerOf(context);
  return stateOf(context.store).groupOrders.filter(({ customerId }) => customerId === id);
};

/** Who waits for a group to be filled, and how it stood when they were last told. */
export const waiting = definePassingState(() => ({
  followers: new Followers<GroupOrder>(),
  told: new Map<string, string>(),
}));

/** Tells of each group of which an order has changed. */
export const tellOfOrders = (store: Store) => {
  const { followers, told } = waiting(store);
  for (const group of stateOf(store).groupOrders) {
    const now = ordersOf(store, group)
      .map(({ status }) => status)
      .join();
    if (told.get(group.id) === now) continue;
    told.set(group.id, now);
    followers.tell(group.id, group);
  }
};
