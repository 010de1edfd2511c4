// The customer's orders at the broker.
import { useCallback, useState } from 'react';
import { TRANSACTION_PAGE_SIZE } from '../constants/stock';
import { useLazyWSQuery, wsGraphql, type ResultOf, type VariablesOf } from '../graphql';
import { useCursorList } from '../hooks/useCursorList';
import { useWSError } from './brokerErrors';

const GET_WS_ORDER_HISTORY = wsGraphql(`
  query getTransactionHistory($input: GetStockTransactionHistoryInput) {
    get_stock_transactions_history(input: $input) {
      has_next
      docs {
        order_id
        stock_code
        bidask_type
        status
        order_type
        quantity
        executed_quantity
        price_placed
        average_price
        matching_price
        total_amount_placed
        total_pending_amount
        commission
        input_time
        matching_time
        edit_cancel_deadline
      }
    }
  }
`);

type Answer = NonNullable<ResultOf<typeof GET_WS_ORDER_HISTORY>['get_stock_transactions_history']>;
export type BrokerOrder = NonNullable<Answer['docs']>[number];
type OrdersWanted = NonNullable<VariablesOf<typeof GET_WS_ORDER_HISTORY>['input']>;

const NO_ORDERS = { orders: [] as BrokerOrder[], hasNext: false };

/**
 * Orders at the broker, page by page. `fetch` answers nothing when they can't be read; it has said so then, unless it
 * looks by itself at what the customer sees already.
 */
export const useWSOrderHistory = () => {
  const [read] = useLazyWSQuery(GET_WS_ORDER_HISTORY);
  const { handleWSError } = useWSError();
  const [data, setData] = useState(NO_ORDERS);
  const [loading, setLoading] = useState(false);
  const fetch = useCallback(
    async (input: OrdersWanted, { isRepeated = false } = {}) => {
      setLoading(true);
      const answer = (await read({ variables: { input } })).data?.get_stock_transactions_history;
      setLoading(false);
      if (!answer) {
        if (!isRepeated) handleWSError();
        return undefined;
      }
      const page = answer.docs?.length ? { orders: answer.docs, hasNext: !!answer.has_next } : NO_ORDERS;
      setData(page);
      return page;
    },
    [read, handleWSError],
  );
  return [fetch, { data, loading }] as const;
};

/** The broker's numbers may begin anew each morning. */
const BY_ID = { idOf: ({ order_id, input_time }: BrokerOrder) => order_id && `${order_id} ${input_time}` };

/** Orders at the broker, who counts them in place of naming a cursor: of one stock, or all. */
export const useWSOrderPages = (instrument?: string) => {
  const [readOrders] = useWSOrderHistory();
  return useCursorList(async (after) => {
    const skip = Number(after ?? 0);
    const page = await readOrders({ instrument, limit: TRANSACTION_PAGE_SIZE, skip });
    if (!page) return undefined;
    const { orders: nodes, hasNext: has_next_page } = page;
    return { nodes, page_info: { has_next_page, end_cursor: `${skip + nodes.length}` } };
  }, BY_ID);
};
