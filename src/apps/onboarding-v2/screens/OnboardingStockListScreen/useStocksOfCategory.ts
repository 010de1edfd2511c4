import { useCallback, useEffect } from 'react';
import { useLazyWSQuery, type ResultOf } from '@/core/graphql';
import { GET_STOCK_CATEGORIES_BY_ID } from '@/core/stock';
import { readStateOf } from '@/core/utils';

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
