// The own account's orders as the order service tells of them.
import { useCallback } from 'react';
import { STOrderSortKey } from '../constants/stock';
import { stockGraphql, useLazyStockQuery, type ResultOf, type VariablesOf } from '../graphql';
import type { CursorPage } from '../hooks/useCursorList';
import { readStateOf } from '../utils/readState';

export const ORDER = stockGraphql(`
  fragment order on Order {
    id
    created_at
    updated_at
    instrument
    quantity
    executed_quantity
    matching_price
    total_amount_placed
    reward_amount
    total_pending_amount
    status
    price
    origin
    tax_amount
    matching_type
    bidask_type
    cancellable_at
    matching_time
    commission
  }
`);

export const GET_STOCK_ORDERS = stockGraphql(
  `
    query orders(
      $after: String
      $before: String
      $first: Int
      $last: Int
      $reverse: Boolean
      $sort_keys: OrderSortKeys
      $query: String
    ) {
      orders(
        after: $after
        before: $before
        first: $first
        last: $last
        reverse: $reverse
        sort_keys: $sort_keys
        query: $query
      ) {
        edges { cursor node { ...order } }
        nodes { ...order }
        page_info { start_cursor end_cursor has_next_page has_previous_page }
      }
    }
  `,
  [ORDER],
);

export const GET_STOCK_ORDER_BY_ID = stockGraphql(
  `
    query order($id: ID!) {
      order(id: $id) {
        __typename
        ... on Order { ...order }
        ... on OrderNotFoundError { error_message }
      }
    }
  `,
  [ORDER],
);

export type Order = ResultOf<typeof ORDER>;
type OrdersWanted = VariablesOf<typeof GET_STOCK_ORDERS>;

/** A page as lists take it, for the server leaves out an empty list; nothing when there is no answer. */
export const pageIn = <Entry>(page?: CursorPage<Entry> | null): CursorPage<Entry> | undefined =>
  page ? { ...page, nodes: page.nodes ?? [] } : undefined;

const NO_ORDERS: Order[] = [];

/** Orders, the newest first unless asked for otherwise. */
export const useStockOrders = () => {
  const [read, { data, loading }] = useLazyStockQuery(GET_STOCK_ORDERS);
  const getStockOrders = useCallback(
    ({ first = 10, ...wanted }: OrdersWanted = {}) =>
      read({ variables: { first, reverse: true, sort_keys: STOrderSortKey.CREATED_AT, ...wanted } }),
    [read],
  );
  return {
    orders: data?.orders?.nodes ?? NO_ORDERS,
    pageInfo: data?.orders?.page_info ?? undefined,
    state: readStateOf(data, loading),
    loading,
    getStockOrders,
  };
};

/** One order; an `errorMessage` says that there is none with this id. */
export const useStockOrderById = () => {
  const [getStockOrderById, { data, loading }] = useLazyStockQuery(GET_STOCK_ORDER_BY_ID);
  const answer = data?.order ?? undefined;
  const order = answer?.__typename === 'Order' ? answer : undefined;
  const errorMessage = answer?.__typename === 'OrderNotFoundError' ? (answer.error_message ?? '') : undefined;
  return { order, errorMessage, state: readStateOf(data, loading), loading, getStockOrderById };
};
