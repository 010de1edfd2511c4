// What the page of a stock reads of it. Each section asks for its own part.
import { useMemo } from 'react';
import { useLazyWSQuery, wsGraphql, type ResultOf } from '@/core/graphql';
import { getStockStatsMap } from '@/core/stock';
import { readStateOf } from '@/core/utils';

const GET_STOCK_DETAIL = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      id
      logo
      code
      name
      industry
      exchange
      description
      is_frs_tradable
      price_data { latest_price change percentage_change }
      categories { code }
    }
  }
`);

const GET_STOCK_STATS = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      stats { docs { itemCode value } }
    }
  }
`);

const GET_STOCK_BROKER_HOUSE = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      broker_house_analyst {
        buy
        sell
        hold
        average_target_price
        expectation
        recommendations {
          broker_house { code }
          from_rcmd_id
          target_price
          analyst_recommendation
          report_date
          report_link
          expectation
        }
      }
    }
  }
`);

const GET_STOCK_METRICS = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      sector { metrics { id avg_pb avg_pe max_pb max_pe min_pb min_pe created_at updated_at } }
    }
  }
`);

const GET_STOCK_CATEGORIES = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      categories { is_highlighted count description name updated_at icon id }
    }
  }
`);

type Details<Document> = NonNullable<
  ResultOf<Document> extends { get_stock_details: infer Stock } ? Stock : never
>;
export type StockDetail = Details<typeof GET_STOCK_DETAIL>;
export type BrokerHouseAnalyst = NonNullable<Details<typeof GET_STOCK_BROKER_HOUSE>['broker_house_analyst']>;
export type StockCategory = NonNullable<Details<typeof GET_STOCK_CATEGORIES>['categories']>[number];

/** The stock itself, its key figures, what analysts think of it, and the figures of its industry. */
export const useStockDetailLogic = () => {
  const [getStockDetail, detail] = useLazyWSQuery(GET_STOCK_DETAIL);
  const [getStockStats, stats] = useLazyWSQuery(GET_STOCK_STATS);
  const [getStockBroker, broker] = useLazyWSQuery(GET_STOCK_BROKER_HOUSE);
  const [getStockMetrics, metrics] = useLazyWSQuery(GET_STOCK_METRICS);
  const stockDetail = detail.data?.get_stock_details ?? undefined;
  const docs = stats.data?.get_stock_details?.stats?.docs;
  return {
    stockDetail,
    stockDetailState: readStateOf(stockDetail, detail.loading),
    loading: detail.loading,
    stockStatsMap: useMemo(() => getStockStatsMap(docs), [docs]),
    stockStatsState: readStateOf(docs, stats.loading),
    stockBrokerData: broker.data?.get_stock_details?.broker_house_analyst ?? undefined,
    stockBrokerState: readStateOf(broker.data?.get_stock_details, broker.loading),
    stockBrokerLoading: broker.loading,
    stockMetrics: metrics.data?.get_stock_details?.sector?.metrics ?? undefined,
    getStockDetail,
    getStockStats,
    getStockBroker,
    getStockMetrics,
  };
};

/** The lists of stocks that this one stands in. */
export const useCategoryLogic = () => {
  const [getCategories, { data }] = useLazyWSQuery(GET_STOCK_CATEGORIES);
  return { getCategories, categories: data?.get_stock_details?.categories ?? [] };
};
