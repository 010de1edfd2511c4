// Baskets of stocks: bought, sold or put in order again with one order a stock.
import { connectionOf } from '../../frame/connections.ts';
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { basketOf } from './baskets.ts';
import { isOpen, stateOf, sumOf, type GroupOrder, type Order, type OrderStatus } from './records.ts';
import { toOrder } from './orderService.ts';

/** A group is over when all its orders are; it counts as filled when any of them was. */
const statusOf = (orders: Order[]): OrderStatus => {
  // The first order that is still open speaks for the whole group: with one order filled and
  // another QUEUED, the group is QUEUED.
  const open = orders.find(isOpen);
  if (open) return open.status;
  // Nothing is open from here on. One fill is enough for FULLY_FILLED, even when the other orders
  // expired; without any fill the first order's status stands for all, and a group without orders
  // counts as CANCELLED.
  return orders.some(({ fill }) => fill) ? 'FULLY_FILLED' : (orders[0]?.status ?? 'CANCELLED');
};

const toGroupOrder = ({ id, customerId, themeId, side, orderIds }: GroupOrder, context: Context) => {
  // Each id of the group must still be in the store: the lookup is not checked, and toOrder would
  // get undefined.
  const orders = orderIds.map((orderId) => stateOf(context.store).orders.get(orderId)!);
  const views = orders.map(toOrder);
  // Orders without a fill drop out here, so the length of this list is the number of filled
  // orders, and the sums below leave out whatever expired or was cancelled.
  const filled = orders.flatMap(({ fill }) => fill ?? []);
  const [first] = views;
  const created_at = first?.created_at ?? null;
  // The values are compared as text, so they must be written in a form whose alphabetical order is
  // also their order in time. An order without a time counts as '' and sorts first.
  const updated_at =
    views
      .map((view) => view.updated_at ?? '')
      .toSorted()
      .at(-1) ?? null;
  return {
    id,
    created_at,
    updated_at,
    group_order_id: id,
    group_order: {
      id,
      bidask_type: side,
      status: statusOf(orders),
      commission: sumOf(filled.map(({ fee }) => fee)),
      tax_amount: sumOf(filled.map(({ tax }) => tax)),
      total_amount_placed: sumOf(filled.map(({ value }) => value)),
      total_pending_amount: sumOf(views.map((view) => view.total_pending_amount ?? 0)),
      total_order_count: orders.length,
      fully_filled_order_count: filled.length,
      executed_order_count: filled.length,
      created_at,
      updated_at,
      cancellable_at: first?.cancellable_at ?? null,
      orders: views,
    },
    theme_basket: basketOf(context.store, customerId, themeId),
  };
};

/**
 * Both queries read through this filter, so the id of another customer's group finds nothing.
 */
const groupOrdersOf = (context: Context) => {
  const { id } = callerOf(context);
  return stateOf(context.store).groupOrders.filter(({ customerId }) => customerId === id);
};

export const groupOrders: Resolvers<'stock'> = {
  Query: {
    theme_basket_group_orders: (_, args, context) => {
      const { nodes, page_info } = connectionOf(groupOrdersOf(context), args, ({ id, themeId, side }) => ({
        id,
        theme_id: themeId,
        bidask_type: side,
      }));
      // Only the groups on the page are built in full, as each one looks up its orders and its
      // basket.
      return { nodes: nodes.map((group) => toGroupOrder(group, context)), page_info };
    },
    theme_basket_group_order: (_, { group_order_id, theme_id }, context) => {
      // The id alone is not enough: a group asked for under another theme gives null.
      const group = groupOrdersOf(context).find(
        ({ id, themeId }) => id === group_order_id && themeId === theme_id,
      );
      return group ? toGroupOrder(group, context) : null;
    },
  },
};
