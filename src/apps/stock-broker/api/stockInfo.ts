/*
 * Loads one stock when getStockInfo is called and derives from its stats first a map, then the
 * depth data for the chart. A latest price of 0 is given out as undefined, like one that hasn't
 * come yet.
 */
import { useMemo } from 'react';
import { useLazyWSQuery, wsGraphql } from '@/core/graphql';
import { getStockStatsMap } from '@/core/stock';
import { readStateOf } from '@/core/utils';
import { depthFrom } from '@/libs/ui';

const GET_STOCK_INFO = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      id
      logo
      code
      name
      price_data { latest_price change percentage_change }
      stats { docs { itemCode value } }
    }
  }
`);

/** A stock's prices of the day, and what others bid and ask. */
export const useStockInfo = () => {
  const [getStockInfo, { data, loading }] = useLazyWSQuery(GET_STOCK_INFO);
  const stock = data?.get_stock_details ?? undefined;
  const docs = stock?.stats?.docs;
  // As long as the answer stays the same object, neither the map nor the chart data built on it is
  // computed again.
  const stockStatsMap = useMemo(() => getStockStatsMap(docs), [docs]);
  const matchChartData = useMemo(() => depthFrom(stockStatsMap), [stockStatsMap]);
  return {
    stock,
    /** In dong; not there until it is known. */
    latestPrice: stock?.price_data?.latest_price || undefined,
    stockStatsMap,
    matchChartData,
    state: readStateOf(stock, loading),
    getStockInfo,
  };
};
