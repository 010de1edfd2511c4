import {
  askStock,
  askWS,
  frsGraphql,
  mustRead,
  sendOnce,
  stockGraphql,
  tellFRS,
  tellStock,
  tellWS,
  wsGraphql,
} from '@/core/graphql';
import { GET_STOCK_ORDER_BY_ID, toSubmitted } from '@/core/stock';

export const CANCEL_ORDER = stockGraphql(`
  mutation cancel_order($order_id: ID!, $pin_code: String!) {
    cancel_order(order_id: $order_id, pin_code: $pin_code) { status error_message }
  }
`);

const CANCEL_FRS_GTC_ORDER = frsGraphql(`
  mutation cancel_frs_gtc_order($order_id: String!, $pin_code: String!) {
    cancel_frs_gtc_order(order_id: $order_id, pin_code: $pin_code) { status message message_metadata }
  }
`);

const CANCEL_FRS_ATO_ATC_ORDER = frsGraphql(`
  mutation cancel_ato_atc_order($order_id: ID!, $pin_code: String!) {
    cancel_ato_atc_order(order_id: $order_id, pin_code: $pin_code) { status message message_metadata }
  }
`);

const CANCEL_STOCK_ORDER = wsGraphql(`
  mutation cancelStockOrder($order_no: String!, $otp: String) {
    cancel_stock_order(input: { order_no: $order_no, otp: $otp }) { status }
  }
`);

interface Refused {
  message?: string;
  metadata?: unknown;
}
type Reply = { done?: true; refusal?: Refused } | undefined;

/** Both services show the same orders: this one tells whether an order is cancelled. */
const isCancelled = async (id: string): Promise<Reply> => {
  const { data } = await askStock(GET_STOCK_ORDER_BY_ID, { variables: { id } });
  const order = mustRead(data?.order);
  const isDone = order.__typename === 'Order' && order.status === 'CANCELLED';
  return isDone ? { done: true } : undefined;
};

/** Cancels an order once. After a lost answer it looks at the order. */
const cancelOnce = async (id: string, send: Parameters<typeof sendOnce<NonNullable<Reply>>>[0]) =>
  toSubmitted<true>(await sendOnce(send, () => isCancelled(id), { beside: ['pin_code'] }));

type Answered = { status?: string | null; message?: string | null; message_metadata?: string | null } | null;

/** Cancels an order at the order service. */
export const cancelOrder = (order_id: string, pin_code: string) =>
  cancelOnce(order_id, async (context) => {
    const { data, error } = await tellStock(CANCEL_ORDER, { order_id, pin_code }, context);
    if (error) throw error;
    const answer = data?.cancel_order;
    if (!answer) return undefined;
    if (answer.status === 'success') return { done: true };
    return { refusal: { message: answer.error_message ?? undefined } };
  });

/** The same at the older service, which has one way for orders of the night and another for those of auctions. */
export const cancelTransaction = (orderType: string, order_id: string, pin_code: string) =>
  cancelOnce(order_id, async (context) => {
    const variables = { order_id, pin_code };
    const isOfTheNight = orderType === 'GTC';
    const { data, error } = isOfTheNight
      ? await tellFRS(CANCEL_FRS_GTC_ORDER, variables, context)
      : await tellFRS(CANCEL_FRS_ATO_ATC_ORDER, variables, context);
    if (error) throw error;
    const [answer] = Object.values<Answered>(data ?? {});
    if (!answer) return undefined;
    const { status, message, message_metadata: metadata } = answer;
    return status === 'failed' ? { refusal: { message: message ?? undefined, metadata } } : { done: true };
  });

const GET_WS_ORDER_STATUS = wsGraphql(`
  query getTransactionHistory($input: GetStockTransactionHistoryInput) {
    get_stock_transactions_history(input: $input) { docs { status } }
  }
`);

/** Cancels an order at the broker. */
export const cancelBrokerOrder = async (order_no: string, otp: string) =>
  toSubmitted<true>(
    await sendOnce<NonNullable<Reply>>(
      async (context) => {
        const { data, error } = await tellWS(CANCEL_STOCK_ORDER, { order_no, otp }, context);
        if (error) throw error;
        return data?.cancel_stock_order ? { done: true } : undefined;
      },
      async () => {
        const { data } = await askWS(GET_WS_ORDER_STATUS, { variables: { input: { order_no } } });
        const [order] = mustRead(data?.get_stock_transactions_history).docs ?? [];
        return order?.status === 'CA' ? { done: true } : undefined;
      },
      { beside: ['otp'] },
    ),
  );
