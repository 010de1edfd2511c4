import { useCallback, useState } from 'react';
import { useLazyWSQuery, type ResultOf } from '@/core/graphql';
import { GET_HOT_STOCK_CATEGORY, GET_STOCK_CATEGORIES_BY_ID } from '@/core/stock';
import type { ReadState } from '@/core/utils';

type Docs = NonNullable<ResultOf<typeof GET_STOCK_CATEGORIES_BY_ID>['get_stock_categories']>['docs'];
type ListedCategory = NonNullable<Docs>[number];
type HotCategory = NonNullable<ResultOf<typeof GET_HOT_STOCK_CATEGORY>['get_hot_stock_category']>['category'];
/** The hot stocks are a list without a name and without funds. */
export type StockListOf = Partial<Omit<ListedCategory, 'list'>> &
  Pick<NonNullable<HotCategory>, 'id' | 'list' | 'description'>;

/** One list of stocks by its id, or today's hot stocks. What was read stays when a later try fails. */
export const useStockListOf = (wanted: { id?: string; isHot?: boolean }) => {
  const { id, isHot } = wanted;
  const [askById] = useLazyWSQuery(GET_STOCK_CATEGORIES_BY_ID);
  const [askHot] = useLazyWSQuery(GET_HOT_STOCK_CATEGORY);
  const [answer, setAnswer] = useState<{ category?: StockListOf; state: ReadState }>({ state: 'loading' });
  const load = useCallback(async () => {
    setAnswer(({ category }) => ({ category, state: category ? 'read' : 'loading' }));
    const category = isHot
      ? (await askHot()).data?.get_hot_stock_category?.category
      : id && (await askById({ variables: { filter: id } })).data?.get_stock_categories?.docs?.[0];
    setAnswer((before) =>
      category
        ? { category, state: 'read' }
        : { category: before.category, state: before.category ? 'read' : 'failed' },
    );
  }, [id, isHot, askById, askHot]);
  return { ...answer, load };
};
