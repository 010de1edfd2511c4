// Orders of whole baskets of stocks.
import {
  stockGraphql,
  useLazyStockQuery,
  type DocumentOf,
  type ResultOf,
  type VariablesOf,
} from '../graphql';

export const GET_THEME_BASKET_GROUP_ORDER_TRANSACTIONS = stockGraphql(`
  query theme_basket_group_orders(
    $after: String
    $before: String
    $first: Int
    $last: Int
    $reverse: Boolean
    $sort_keys: ThemeBasketGroupOrderSortKeys
    $query: String
  ) {
    theme_basket_group_orders(
      after: $after
      before: $before
      first: $first
      last: $last
      reverse: $reverse
      sort_keys: $sort_keys
      query: $query
    ) {
      nodes {
        id
        created_at
        updated_at
        group_order_id
        group_order {
          id
          bidask_type
          status
          total_amount_placed
          total_order_count
          total_pending_amount
          fully_filled_order_count
          executed_order_count
        }
        theme_basket {
          ... on ThemeBasket { id theme { ... on Theme { id name } } }
        }
      }
      page_info { start_cursor end_cursor has_next_page has_previous_page }
    }
  }
`);

type Transactions = ResultOf<typeof GET_THEME_BASKET_GROUP_ORDER_TRANSACTIONS>;
export type ThemeBasketGroupOrder = NonNullable<
  NonNullable<Transactions['theme_basket_group_orders']>['nodes']
>[number];

/** Basket orders with the fields that the caller's document names. */
export const useThemeBasketGroupOrders = <Answer, Wanted extends object>(
  document: DocumentOf<'Stock', { theme_basket_group_orders: Answer }, Wanted>,
) => {
  const [getThemeBasketGroupOrders, { data, loading }] = useLazyStockQuery(document);
  return {
    getThemeBasketGroupOrders,
    themeBasketGroupOrders: data?.theme_basket_group_orders ?? undefined,
    loadingFetchThemeBasketGroupOrders: loading,
  };
};

/** The customer's basket orders, for the own account's history. */
export const useThemeBasketTransactions = () =>
  useThemeBasketGroupOrders<
    Transactions['theme_basket_group_orders'],
    VariablesOf<typeof GET_THEME_BASKET_GROUP_ORDER_TRANSACTIONS>
  >(GET_THEME_BASKET_GROUP_ORDER_TRANSACTIONS);
