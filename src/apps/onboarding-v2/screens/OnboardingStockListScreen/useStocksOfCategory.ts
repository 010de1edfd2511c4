import { useCallback, useEffect } from 'react';
import { useLazyWSQuery, wsGraphql, type ResultOf } from '@/core/graphql';
import { readStateOf } from '@/core/utils';

const GET_STOCK_CATEGORIES_BY_ID = wsGraphql(`
  query GetStockCategories($filter: String!) {
    get_stock_categories(input: { filter: $filter }) {
      docs {
        id
        name
        description
        updated_at
        fund_issuers { id name type code image featured_image }
        list {
          id
          logo
          code
          name
          price_data { latest_price change percentage_change }
        }
      }
    }
  }
`);

type Categories = NonNullable<ResultOf<typeof GET_STOCK_CATEGORIES_BY_ID>['get_stock_categories']>;
export type CategoryStock = NonNullable<NonNullable<Categories['docs']>[number]['list']>[number];

const NONE: CategoryStock[] = [];

/** The stocks that a list holds. */
export const useStocksOfCategory = (categoryId: string) => {
  const [read, { data, loading }] = useLazyWSQuery(GET_STOCK_CATEGORIES_BY_ID);
  const load = useCallback(() => void read({ variables: { filter: categoryId } }), [read, categoryId]);
  useEffect(load, [load]);
  const docs = data?.get_stock_categories?.docs;
  return { stocks: docs?.[0]?.list ?? NONE, state: readStateOf(docs, loading), load };
};
