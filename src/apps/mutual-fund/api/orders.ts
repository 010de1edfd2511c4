// Buying and selling funds, and what becomes of the orders.
import { appGraphql, client, sendOnce, type ResultOf, type VariablesOf } from '@/core/graphql';
import { showApiError } from '@/core/toast';
import { formatNumber, inDong } from '@/core/utils';

const CREATE_MF_BUY_ORDER = appGraphql(`
  mutation create_mutual_fund_buy_order($input: CreateBuyOrderInput) {
    create_mutual_fund_buy_order(input: $input) {
      id
      code
      created_at
      asset {
        id
        code
      }
    }
  }
`);

const CREATE_MF_SELL_ORDER = appGraphql(`
  mutation create_mutual_fund_sell_order($input: CreateSellOrderInput) {
    create_mutual_fund_sell_order(input: $input) {
      id
      code
      created_at
      total_units
      receive_method
      asset {
        code
      }
    }
  }
`);

/** The customer's latest orders, whatever has become of them. */
const LATEST_ORDERS = appGraphql(`
  query latest_fund_orders {
    mutual_fund_accounts(input: { page: 1, limit: 100 }) {
      docs {
        id
        trade_orders(input: { page: 1, limit: 5 }) {
          docs {
            __typename
            ... on BuyOrderResult {
              id
              code
              created_at
              approved_at
              total_amount
              reward_amount
              asset {
                id
                code
              }
            }
            ... on SellOrderResult {
              id
              code
              created_at
              total_units
              receive_method
              asset {
                code
              }
            }
          }
        }
      }
    }
  }
`);

const latestOrders = async () => {
  const { data } = await client.query({ query: LATEST_ORDERS });
  return (data?.mutual_fund_accounts?.docs ?? []).flatMap(({ id, trade_orders }) =>
    (trade_orders?.docs ?? []).map((order) => ({ accountId: id, order })),
  );
};

type Input<Document> = NonNullable<VariablesOf<Document>['input' & keyof VariablesOf<Document>]>;

export type CreatedBuy = NonNullable<ResultOf<typeof CREATE_MF_BUY_ORDER>['create_mutual_fund_buy_order']> & {
  /** Told of an order that was looked for: it may be one of before, which was paid in another way. */
  isUnpaid?: boolean;
  reward_amount?: number | null;
};

export const createBuyOrder = (input: Input<typeof CREATE_MF_BUY_ORDER>) => {
  const amount = input.buy_amount ?? input.savings_amount;
  return sendOnce<CreatedBuy>(
    async (context) => {
      const { data } = await client.mutate({ mutation: CREATE_MF_BUY_ORDER, variables: { input }, context });
      return data?.create_mutual_fund_buy_order;
    },
    async (isNew) => {
      for (const { order } of await latestOrders())
        if (
          order.__typename === 'BuyOrderResult' &&
          order.asset?.id === input.asset_id &&
          order.total_amount === amount &&
          isNew(order.created_at, order.id)
        )
          return { ...order, isUnpaid: !order.approved_at };
      return undefined;
    },
    {
      idsOf: ({ id }) => [id],
      // The first one may have used up the reward, and the savings.
      about: amount,
      beside: ['savings_amount', 'buy_amount', 'reward_amount'],
      again: { kind: 'fund_purchase', what: inDong(amount) },
    },
  );
};

/** Sells so many units. Of who wants to sell a part of what they hold, `percent`, another try means fewer of them. */
export const createSellOrder = (input: Input<typeof CREATE_MF_SELL_ORDER>, percent?: number) => {
  const part = percent && `${percent}%`;
  return sendOnce(
    async (context) => {
      const { data } = await client.mutate({ mutation: CREATE_MF_SELL_ORDER, variables: { input }, context });
      return data?.create_mutual_fund_sell_order;
    },
    async (isNew) => {
      for (const { accountId, order } of await latestOrders())
        if (
          order.__typename === 'SellOrderResult' &&
          accountId === input.account_id &&
          (part || order.total_units === input.sell_units) &&
          isNew(order.created_at, order.id)
        )
          return order;
      return undefined;
    },
    {
      idsOf: ({ id }) => [id],
      about: part || input.sell_units,
      alias: part && input.sell_units,
      // Whoever tries again may let the money go elsewhere.
      beside: ['sell_units', 'receive_method'],
      again: { kind: 'fund_sale', what: part || formatNumber(input.sell_units) },
    },
  );
};

export type CreatedSale = NonNullable<Awaited<ReturnType<typeof createSellOrder>>['answer']>;

const GET_MF_BUY_ORDER_DETAIL = appGraphql(`
  query mutual_fund_buy_order($id: ID) {
    buy_order(input: { id: $id }) {
      status
      confirmed_payment
      approved_at
      executed_at
      created_at
      total_amount
      fee_amount
      unit_price
      total_units
      code
      batch_info {
        blocked_at
        traded_at
        confirmed_at
      }
    }
  }
`);

const GET_MF_SELL_ORDER_DETAIL = appGraphql(`
  query mutual_fund_sell_order($id: ID) {
    sell_order(input: { id: $id }) {
      status
      approved_at
      executed_at
      created_at
      total_amount
      fee_amount
      unit_price
      total_units
      code
      receive_method
      tax_amount
      batch_info {
        blocked_at
        traded_at
        confirmed_at
      }
    }
  }
`);

const tellFailure = (isSilent: boolean) => (error: unknown) => {
  if (!isSilent) showApiError(error);
  return undefined;
};

export const readBuyOrder = (id: string, isSilent: boolean) =>
  client
    .query({ query: GET_MF_BUY_ORDER_DETAIL, variables: { id } })
    .then(({ data }) => data?.buy_order, tellFailure(isSilent));

export const readSellOrder = (id: string, isSilent: boolean) =>
  client
    .query({ query: GET_MF_SELL_ORDER_DETAIL, variables: { id } })
    .then(({ data }) => data?.sell_order, tellFailure(isSilent));
