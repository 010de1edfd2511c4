import { useCallback, useState } from 'react';
import { LIMIT_TO_CREATE_WATCH_LIST } from '../constants/stock';
import { frsGraphql, useLazyFRSQuery, type ResultOf } from '../graphql';

const GET_WATCH_LISTS = frsGraphql(`
  query watch_list_categories($limit: Int, $skip: Int) {
    watch_list_categories(limit: $limit, skip: $skip) {
      categories {
        id
        name
        order
        stocks {
          id
          code
          name
          logo
          price_data { latest_price change percentage_change }
        }
      }
    }
  }
`);

type Answer = NonNullable<ResultOf<typeof GET_WATCH_LISTS>['watch_list_categories']>;
export type WatchedList = NonNullable<Answer['categories']>[number];

/** The customer's watch lists for a portfolio: in the customer's order, or as the server has them. */
export const useWatchedLists = ({ limit = LIMIT_TO_CREATE_WATCH_LIST, isSorted = true } = {}) => {
  const [read] = useLazyFRSQuery(GET_WATCH_LISTS);
  const [watchList, setWatchList] = useState<WatchedList[]>([]);
  const fetchWatchListData = useCallback(async () => {
    const { data } = await read({ variables: { limit, skip: 0 } });
    const lists = data?.watch_list_categories?.categories;
    if (!lists) return;
    setWatchList(isSorted ? lists.toSorted((one, other) => (one.order ?? 0) - (other.order ?? 0)) : lists);
  }, [read, limit, isSorted]);
  return { watchList, fetchWatchListData };
};

const GET_STOCK_ASSETS_IN_WATCH_LIST = frsGraphql(`
  query stock_assets_in_watch_list($limit: Int, $skip: Int) {
    stock_assets_in_watch_list(limit: $limit, skip: $skip) {
      stock_assets {
        id
        code
        name
        short_name
        logo
        price_data { change percentage_change latest_price }
      }
      has_next
    }
  }
`);

/** Reads the stocks that stand in any of the lists. */
export const useGetStockAssetsInWatchList = () => {
  const [load] = useLazyFRSQuery(GET_STOCK_ASSETS_IN_WATCH_LIST);
  return useCallback(async () => {
    const { data } = await load({ variables: { limit: 500, skip: 0 } });
    return data?.stock_assets_in_watch_list ?? { stock_assets: [], has_next: false };
  }, [load]);
};
