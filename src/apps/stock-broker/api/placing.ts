/*
 * Places an order at the broker so that a lost answer doesn't turn into a second order. placeOnce
 * gets one function that submits and one that looks in the stock's history for an order with the
 * same side, quantity and price that it accepts as new.
 */
import { askWS, tellWS, wsGraphql, type VariablesOf } from '@/core/graphql';
import { placeOnce } from '@/core/stock';
import { formatDayInVietnam, formatNumber, serverNow } from '@/core/utils';

const CREATE_WS_STOCK_ORDER = wsGraphql(`
  mutation create_stock_order($input: CreateStockOrderInput) {
    create_stock_order(input: $input) { status order_no }
  }
`);

const GET_ORDERS_OF_STOCK = wsGraphql(`
  query getTransactionHistory($input: GetStockTransactionHistoryInput) {
    get_stock_transactions_history(input: $input) {
      docs { order_id status bidask_type quantity price_placed input_time }
    }
  }
`);

type Wish = NonNullable<VariablesOf<typeof CREATE_WS_STOCK_ORDER>['input']>;

/**
 * Both ways end in this shape: submit passes on the broker's answer, find fills order_no from the
 * history's order_id.
 */
export interface PlacedOrder {
  status?: string | null;
  order_no?: string | null;
}

const readOrders = async (instrument: string) => {
  const { data, error } = await askWS(GET_ORDERS_OF_STOCK, { variables: { input: { instrument } } });
  // Thrown, so that a failed read isn't taken for a history without the order.
  if (error) throw error;
  return data?.get_stock_transactions_history?.docs ?? [];
};

/** The broker tells the minute in Vietnam in which an order came. */
const endOfMinute = (written: string | null) => {
  // '10/03/2027 10:00' becomes '2027-03-10T10:00:59+07:00'. The last second is taken because an
  // order sent at 10:00:40 would otherwise seem older than its own sending. A null gives a text
  // that is no valid date.
  const [day = '', time] = written?.split(' ') ?? [];
  return `${day.split('/').toReversed().join('-')}T${time}:59+07:00`;
};

/** The broker's numbers may begin anew each morning. */
const nameOf = (day?: string, number?: string | null) => number && `${day} ${number}`;

/** Places an order at the broker. */
export const placeBrokerOrder = (wish: Wish) => {
  const { stock_code, bidask_type, quantity, price } = wish;
  return placeOnce<PlacedOrder>({
    submit: async (context) => {
      const { data, error } = await tellWS(CREATE_WS_STOCK_ORDER, { input: wish }, context);
      if (error) throw error;
      return data?.create_stock_order ? { done: data.create_stock_order } : undefined;
    },
    find: async (isNew) => {
      const order = (await readOrders(stock_code)).find(
        (one) =>
          one.bidask_type === bidask_type &&
          one.quantity === quantity &&
          one.price_placed === price &&
          isNew(endOfMinute(one.input_time), nameOf(one.input_time?.split(' ')[0], one.order_id)),
      );
      return order && { status: order.status, order_no: order.order_id };
    },
    // The day must be written as in input_time, or this name would never equal the one that find
    // builds.
    idOf: ({ order_no }) => nameOf(formatDayInVietnam(serverNow()), order_no),
    beside: ['otp', 'buying_power'],
    again: {
      kind: bidask_type === 'B' ? 'purchase' : 'sale',
      what: `${formatNumber(quantity)} ${stock_code}`,
    },
  });
};
