import { useLazyWSQuery, wsGraphql, type ResultOf } from '@/core/graphql';
import { readStateOf } from '@/core/utils';

/** What an order has to know of its stock. */
const GET_STOCK_DATA = wsGraphql(`
  query get_stock_details($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      id
      code
      logo
      price_data { latest_price }
    }
  }
`);

export type PricedStock = NonNullable<ResultOf<typeof GET_STOCK_DATA>['get_stock_details']>;

export const useMarketPrice = () => {
  const [read, { data, loading }] = useLazyWSQuery(GET_STOCK_DATA);
  const marketPrice = data?.get_stock_details ?? undefined;
  return {
    marketPrice,
    /** In dong; not there until it is known. */
    latestPrice: marketPrice?.price_data?.latest_price || undefined,
    loading,
    state: readStateOf(marketPrice, loading),
    getMarketPrice: read,
  };
};

const GET_FRS_TRADABLE = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) { id is_frs_tradable }
  }
`);

/** Whether a stock can be traded on the own account; as long as nobody knows, it counts as one that can. */
export const useIsTradable = () => {
  const [read, { data }] = useLazyWSQuery(GET_FRS_TRADABLE);
  return { isTradable: data?.get_stock_details?.is_frs_tradable ?? true, readTradable: read };
};
