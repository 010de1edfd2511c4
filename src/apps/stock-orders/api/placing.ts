import { askStock, sendOnce, stockGraphql, tellStock, type SentOnce } from '@/core/graphql';
import {
  GET_STOCK_ORDER_BY_ID,
  GET_STOCK_ORDERS,
  toSubmitted,
  type Order,
  type Submitted,
} from '@/core/stock';
import { serverNow } from '@/core/utils';
import type { OrderParams } from '../logic/order';

const PLACED = stockGraphql(`
  fragment placed on PlacedOrder {
    status
    error_message
    order {
      id
      created_at
      updated_at
      quantity
      matching_price
      total_amount_placed
      reward_amount
      total_pending_amount
      status
      price
      tax_amount
      matching_type
    }
  }
`);

export const PLACE_ORDER_BY_AMOUNT = stockGraphql(
  `
    mutation place_order_by_amount($input: PlaceOrderByAmountInput!) {
      place_order_by_amount(input: $input) { ...placed }
    }
  `,
  [PLACED],
);

export const PLACE_ORDER_BY_QUANTITY = stockGraphql(
  `
    mutation place_order_by_quantity($input: PlaceOrderByQuantityInput!) {
      place_order_by_quantity(input: $input) { ...placed }
    }
  `,
  [PLACED],
);

/** An order as it was placed: whoever reads it again learns its fee, too. */
export type PlacedOrder = Partial<Order>;

export interface Wish extends Pick<OrderParams, 'orderType' | 'type' | 'value'> {
  stock_code: string;
  buying_power: number;
  with_reward: boolean;
  pin_code: string;
}

const send = async ({ stock_code, orderType, type, value, ...rest }: Wish, context: SentOnce) => {
  const input = {
    ...rest,
    instrument: stock_code,
    bidask_type: orderType === 'Buy' ? 'BUY' : 'SELL',
  } as const;
  if (orderType === 'Buy' && type === 'amount') {
    const variables = { input: { ...input, amount: value } };
    const { data, error } = await tellStock(PLACE_ORDER_BY_AMOUNT, variables, context);
    if (error) throw error;
    return data?.place_order_by_amount;
  }
  const variables = { input: { ...input, quantity: value } };
  const { data, error } = await tellStock(PLACE_ORDER_BY_QUANTITY, variables, context);
  if (error) throw error;
  return data?.place_order_by_quantity;
};

/** The orders that the customer was told of: they answer no later wish. */
const told = new Set<string | null | undefined>();

/** The customer has seen these orders in the history, where an unclear one leads to. */
export const noteSeen = (orders: readonly Pick<Order, 'id'>[]) => {
  for (const { id } of orders) told.add(id);
};

type IsSince = (date?: string | null) => boolean;

/** Looks for the order in the customer's books; rejects when they can't be read. */
const findOrder = async ({ stock_code, orderType, type, value }: Wish, isSince: IsSince) => {
  const side = orderType === 'Buy' ? 'BUY' : 'SELL';
  const variables = { first: 10, reverse: true, query: `instrument:${stock_code} bidask_type:${side}` };
  const { data, error } = await askStock(GET_STOCK_ORDERS, { variables });
  if (!data?.orders?.nodes) throw error ?? new Error('no orders');
  // Shares may also have come as a gift, or been ordered on another phone.
  const isWished = (quantity: unknown) => type === 'amount' || quantity === value;
  return data.orders.nodes.find(
    ({ id, created_at, quantity }) => isSince(created_at) && isWished(quantity) && !told.has(id),
  );
};

/** So long the same order counts as another try. Later the customer has seen what became of the first. */
const TRIED_FOR = 15 * 60_000;
/** The orders of which nobody knows whether they arrived, by what was wished for. */
const unclear = new Map<string, { at: number; isSince: IsSince }>();

/** What became of an earlier try: nothing when it never arrived, and unclear as long as the books can't be read. */
const findEarlier = async (wish: Wish, key: string): Promise<Submitted<Order> | undefined> => {
  const earlier = unclear.get(key);
  if (!earlier || serverNow() - earlier.at > TRIED_FOR) return undefined;
  try {
    const done = await findOrder(wish, earlier.isSince);
    return done && { done };
  } catch {
    return { isUnclear: true };
  }
};

interface Reply<Done> {
  done?: Done;
  refusal?: { message?: string; metadata?: unknown };
}

/**
 * Places an order once, by either service. After a lost answer it looks for the order in the customer's books. As long
 * as it is unclear, another try looks there first: the request id alone doesn't help, since an order that did arrive has
 * changed the buying power that is sent along.
 */
export const placeOnce = async <Done extends { id?: string | null }>(
  wish: Wish,
  submit: (context: SentOnce) => Promise<Reply<Done> | undefined>,
  fromBooks: (order: Order) => Done,
): Promise<Submitted<Done>> => {
  const key = [wish.stock_code, wish.orderType, wish.type, wish.value].join();
  const find = async (isSince: IsSince) => {
    if (!unclear.has(key)) unclear.set(key, { at: serverNow(), isSince });
    const order = await findOrder(wish, isSince);
    return order && { done: fromBooks(order) };
  };
  const earlier = await findEarlier(wish, key);
  if (earlier?.isUnclear) return { isUnclear: true };
  unclear.delete(key);
  const submitted = earlier?.done
    ? { done: fromBooks(earlier.done) }
    : toSubmitted<Done>(await sendOnce<Reply<Done>>(submit, find));
  if (!submitted.isUnclear) unclear.delete(key);
  told.add(submitted.done?.id);
  return submitted;
};

/** Places an order at the order service. */
export const placeOrder = (wish: Wish) =>
  placeOnce<PlacedOrder>(
    wish,
    async (context) => {
      const answer = await send(wish, context);
      if (!answer) return undefined;
      if (answer.status === 'success') return { done: answer.order ?? undefined };
      return { refusal: { message: answer.error_message ?? undefined } };
    },
    (order) => order,
  );

/** The order as it stands now; as it was placed when that can't be read. */
export const readAgain = async (order: PlacedOrder): Promise<PlacedOrder> => {
  const { data } = await askStock(GET_STOCK_ORDER_BY_ID, { variables: { id: order.id ?? '' } });
  return data?.order?.__typename === 'Order' ? data.order : order;
};
