// Finding stocks, and what is known of each.
import { useCallback, useMemo, useRef, useState } from 'react';
import { useLazyWSQuery, wsGraphql, type ResultOf } from '../graphql';
import { t } from '../texts';
import { showToast } from '../toast';
import { fromCDN } from '../utils/links';
import { readStateOf } from '../utils/readState';

const SEARCH_STOCKS = wsGraphql(`
  query searchStock($keywords: String!) {
    search_stocks(keywords: $keywords) {
      status
      message
      stocks {
        code
        name
        logo
        price_data { latest_price change percentage_change }
      }
    }
  }
`);

const GET_STOCK_LIST = wsGraphql(`
  query getStockList($filter: String!, $ids: [String]) {
    get_stock_list(input: { filter: $filter, ids: $ids }) {
      docs {
        id
        logo
        code
        name
        exchange
        industry
        price_data { change latest_price percentage_change }
      }
    }
  }
`);

/** One of the lists that the section offers, with its stocks. */
export const GET_STOCK_CATEGORIES_BY_ID = wsGraphql(`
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

/** What is traded most today. */
export const GET_HOT_STOCK_CATEGORY = wsGraphql(`
  query get_hot_stock_category {
    get_hot_stock_category {
      status
      message
      category {
        updated_at
        id
        description
        list {
          code
          name
          logo
          price_data { latest_price change percentage_change }
        }
      }
    }
  }
`);

const GET_STOCK_DETAIL_BASIC_INFO = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      id
      logo
      code
      name
      industry
      exchange
      description
    }
  }
`);

const GET_STOCK_DETAIL_STATS_DATA = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      id
      stats { docs { itemCode value } }
    }
  }
`);

type FoundList = NonNullable<NonNullable<ResultOf<typeof SEARCH_STOCKS>['search_stocks']>['stocks']>;
type FoundStock = FoundList[number];
type StockList = NonNullable<NonNullable<ResultOf<typeof GET_STOCK_LIST>['get_stock_list']>['docs']>;
type ListedStock = StockList[number];

const NOTHING: never[] = [];

/** A failed request says more than its message; one that the server refused has the server's words in it. */
const isNetworkFailure = (error?: Error) => !!error && !error.message.includes('graphQLErrors');

/**
 * Searches stocks by code and name. What was found last stays until the answer to the latest text is there; when that
 * fails it stays for the same text alone.
 */
export const useSearchStock = () => {
  const [ask] = useLazyWSQuery(SEARCH_STOCKS);
  const [state, setState] = useState<{ data: FoundStock[]; loading: boolean; isFailed: boolean }>({
    data: NOTHING,
    loading: true,
    isFailed: false,
  });
  const latest = useRef(0);
  const answered = useRef<string>(undefined);
  const search = useCallback(
    async (keywords: string) => {
      const own = (latest.current += 1);
      const { data, error } = await ask({ variables: { keywords } });
      const answer = data?.search_stocks;
      // Without a match the list may be missing.
      const found = answer ? (answer.stocks ?? NOTHING) : undefined;
      if (own === latest.current) {
        const isOfTheSame = answered.current === keywords;
        if (found) answered.current = keywords;
        setState(({ data: known }) => ({
          data: found ?? (isOfTheSame ? known : NOTHING),
          loading: false,
          isFailed: !found,
        }));
        if (isNetworkFailure(error)) showToast(t('stock.st_error_network_and_retry'));
      }
      return found ?? NOTHING;
    },
    [ask],
  );
  return [search, state] as const;
};

/** The stocks of an exchange, or some of them by id. */
export const useStockList = () => {
  const [ask, { data, loading }] = useLazyWSQuery(GET_STOCK_LIST);
  const getStockList = useCallback(
    async (filter: string, ids?: string[]): Promise<ListedStock[]> => {
      const answer = await ask({ variables: { filter, ids } });
      return answer.data?.get_stock_list?.docs ?? NOTHING;
    },
    [ask],
  );
  const stocks = data?.get_stock_list?.docs;
  return [getStockList, stocks ?? (NOTHING as ListedStock[]), readStateOf(stocks, loading)] as const;
};

export const useStockDetailBasicInfo = () => {
  const [getStockDetailBasicInfo, { data }] = useLazyWSQuery(GET_STOCK_DETAIL_BASIC_INFO);
  return { getStockDetailBasicInfo, stockInfo: data?.get_stock_details ?? undefined };
};

interface StatsItem {
  itemCode?: string | null;
  value?: number | null;
}

/** Key figures by their code; of two with the same code the later one counts. */
export const getStockStatsMap = (items: readonly StatsItem[] | null | undefined) =>
  Object.fromEntries(
    (items ?? []).flatMap(({ itemCode, value }) =>
      itemCode && typeof value === 'number' ? [[itemCode, value]] : [],
    ),
  ) as StockStatsMap;
export type StockStatsMap = Partial<Record<string, number>>;

/** By how much a stock's price has changed over each period that an alert may name, in percent. */
export const useStockDetailStats = () => {
  const [getStockDetailStats, { data }] = useLazyWSQuery(GET_STOCK_DETAIL_STATS_DATA);
  const stockStatsData = data?.get_stock_details ?? undefined;
  const docs = stockStatsData?.stats?.docs;
  const periodTimeMap = useMemo(() => {
    const stats = getStockStatsMap(docs);
    return {
      WEEK: stats.PerChangeW,
      MONTH: stats.PerChangeM,
      QUARTER: stats.PerChangeQ,
      YEAR: stats.PerChangeY,
    };
  }, [docs]);
  return { getStockDetailStats, stockStatsData, periodTimeMap };
};

/** Where a stock's logo stands when nobody has said so. */
export const roundLogoOf = (code: string) =>
  fromCDN(`static/mavelo_b2c/stock/stock_round_logos/${code.toLowerCase()}.png`);
