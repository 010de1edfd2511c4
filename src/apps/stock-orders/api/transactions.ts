import { askFRS, askStock, frsGraphql, stockGraphql, type ResultOf } from '@/core/graphql';

const GET_FRS_STOCK_TRANSACTION = frsGraphql(`
  query get_frs_stock_transaction($order_no: String!) {
    get_frs_stock_transaction(order_no: $order_no) {
      doc {
        id
        stock_code
        bidask_type
        matching_type
        status
        origin
        quantity
        executed_quantity
        price
        matching_price
        commission
        tax_amount
        total_amount_placed
        total_pending_amount
        reward_amount
        created_at
        updated_at
        matching_time
        cancelable_at
      }
    }
  }
`);

type Answer = NonNullable<ResultOf<typeof GET_FRS_STOCK_TRANSACTION>['get_frs_stock_transaction']>;
export type Transaction = NonNullable<Answer['doc']>;

/** An order as the older service keeps it. Without a `doc` there is none with this number. */
export const readTransaction = async (order_no: string) =>
  (await askFRS(GET_FRS_STOCK_TRANSACTION, { variables: { order_no } })).data?.get_frs_stock_transaction;

const GET_GROUP_ORDER_TRANSACTION = stockGraphql(`
  query theme_basket_group_order($group_order_id: ID!, $theme_id: ID!) {
    theme_basket_group_order(group_order_id: $group_order_id, theme_id: $theme_id) {
      group_order {
        id
        status
        bidask_type
        total_order_count
        commission
        tax_amount
        total_pending_amount
        total_amount_placed
        created_at
        updated_at
        cancellable_at
        orders {
          id
          instrument
          status
          bidask_type
          quantity
          executed_quantity
          price
          matching_price
        }
      }
      theme_basket {
        ... on ThemeBasket {
          theme {
            ... on Theme {
              id
              name
              stock_portfolio_items { weight stock_asset { code } }
            }
          }
        }
      }
    }
  }
`);

/** An order for a whole basket; `theme_basket_group_order` is null when there is none. */
export const readGroupOrder = async (group_order_id: string, theme_id: string) => {
  const variables = { group_order_id, theme_id };
  const { data, error } = await askStock(GET_GROUP_ORDER_TRANSACTION, { variables });
  return error ? undefined : data;
};

type GroupOrderAnswer = NonNullable<ResultOf<typeof GET_GROUP_ORDER_TRANSACTION>['theme_basket_group_order']>;
export type GroupOrder = NonNullable<GroupOrderAnswer['group_order']>;
