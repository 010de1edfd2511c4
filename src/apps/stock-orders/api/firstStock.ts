import { askFRS, askWS, frsGraphql, wsGraphql, type ResultOf } from '@/core/graphql';

const GET_STOCK_PRICE_DATA = wsGraphql(`
  query get_stock_details($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      id
      code
      logo
      name
      price_data { latest_price }
    }
  }
`);

const GET_STOCK_INTRADAY_STATS = wsGraphql(`
  query GetStockIntradayStats($stock_code: String!, $type: String) {
    get_stock_intraday_stats(input: { stock_code: $stock_code, type: $type }) { t c }
  }
`);

const GET_ONBOARDING_STOCK_ASSETS = frsGraphql(`
  query on_boarding_stock_assets($limit: Int, $skip: Int, $keywords: String) {
    on_boarding_stock_assets(limit: $limit, skip: $skip, keywords: $keywords) {
      has_next
      stock_assets {
        id
        code
        name
        logo
        trading_info { per_change_y }
      }
    }
  }
`);

/** A stock with its prices of the last year; nothing when it can't be read. The chart may be missing. */
export const readStockOfTheYear = async (stock_code: string) => {
  const [details, year] = await Promise.all([
    askWS(GET_STOCK_PRICE_DATA, { variables: { stock_code } }),
    askWS(GET_STOCK_INTRADAY_STATS, { variables: { stock_code, type: '1Y' } }),
  ]);
  const stock = details.data?.get_stock_details;
  return stock && { stock, chart: year.data?.get_stock_intraday_stats ?? undefined };
};

type Answer = NonNullable<ResultOf<typeof GET_ONBOARDING_STOCK_ASSETS>['on_boarding_stock_assets']>;
export type FirstStock = NonNullable<Answer['stock_assets']>[number];

const PAGE_SIZE = 24;

/** Stocks to begin with, page by page. */
export const askFirstStocks = (keywords: string, skip: number) =>
  askFRS(GET_ONBOARDING_STOCK_ASSETS, { variables: { limit: PAGE_SIZE, skip, keywords } });
