import { useCallback } from 'react';
import { stockGraphql, useLazyStockQuery, type ResultOf } from '@/core/graphql';
import { useVisits } from '@/core/hooks';
import { readStateOf } from '@/core/utils';

const GET_THEME_BASKET_STOCK_DETAIL = stockGraphql(`
  query theme_baskets(
    $after: String
    $before: String
    $first: Int
    $last: Int
    $reverse: Boolean
    $sort_keys: ThemeBasketSortKeys
    $query: String
    $stock_asset_id: ID
  ) {
    theme_baskets(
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
        theme_id
        basket_portfolio_items(stock_asset_id: $stock_asset_id) {
          stock_asset_id
          quantity
          sellable_quantity
          average_price
          performance { total_current_value growth_amount growth_rate }
        }
        theme { ... on Theme { id name logo_url } }
      }
    }
  }
`);

type Baskets = NonNullable<ResultOf<typeof GET_THEME_BASKET_STOCK_DETAIL>['theme_baskets']>;
export type StockBasket = NonNullable<Baskets['nodes']>[number];

/** The customer's baskets that hold a stock, read on each visit as soon as its id is known. */
export const useThemeBasketStockDetail = (stockId?: string | null) => {
  const [read, { data, loading }] = useLazyStockQuery(GET_THEME_BASKET_STOCK_DETAIL);
  const getThemeBasketStockDetail = useCallback(
    async () => (stockId ? read({ variables: { stock_asset_id: stockId } }) : undefined),
    [stockId, read],
  );
  useVisits(getThemeBasketStockDetail);
  const baskets = data?.theme_baskets?.nodes ?? [];
  return {
    getThemeBasketStockDetail,
    themeBasket: baskets.filter((basket) => basket.basket_portfolio_items?.length),
    themeBasketState: readStateOf(data, loading),
  };
};
