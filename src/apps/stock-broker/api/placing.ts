import { askWS, sendOnce, tellWS, wsGraphql, type VariablesOf } from '@/core/graphql';
import { toSubmitted } from '@/core/stock';

const CREATE_WS_STOCK_ORDER = wsGraphql(`
  mutation create_stock_order($input: CreateStockOrderInput) {
    create_stock_order(input: $input) { status order_no }
  }
`);

const GET_ORDERS_OF_STOCK = wsGraphql(`
  query getTransactionHistory($instrument: String) {
    get_stock_transactions_history(input: { instrument: $instrument }) {
      docs { order_id status bidask_type quantity price_placed }
    }
  }
`);

type Wish = NonNullable<VariablesOf<typeof CREATE_WS_STOCK_ORDER>['input']>;

export interface PlacedOrder {
  status?: string | null;
  order_no?: string | null;
}

const readOrders = async (instrument: string) => {
  const { data, error } = await askWS(GET_ORDERS_OF_STOCK, { variables: { instrument } });
  if (error) throw error;
  return data?.get_stock_transactions_history?.docs ?? [];
};

/** Places an order at the broker. After a lost answer it looks there for one that hasn't been there before. */
export const placeBrokerOrder = async (wish: Wish) => {
  const earlier = new Set((await readOrders(wish.stock_code)).map(({ order_id }) => order_id));
  return toSubmitted<PlacedOrder>(
    await sendOnce<{ done: PlacedOrder }>(
      async (context) => {
        const { data, error } = await tellWS(CREATE_WS_STOCK_ORDER, { input: wish }, context);
        if (error) throw error;
        return data?.create_stock_order ? { done: data.create_stock_order } : undefined;
      },
      async () => {
        const order = (await readOrders(wish.stock_code)).find(
          ({ order_id, bidask_type, quantity, price_placed }) =>
            !earlier.has(order_id) &&
            bidask_type === wish.bidask_type &&
            quantity === wish.quantity &&
            price_placed === wish.price,
        );
        return order && { done: { status: order.status, order_no: order.order_id } };
      },
    ),
  );
};
