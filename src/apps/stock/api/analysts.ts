import { useCallback } from 'react';
import { useLazyWSQuery, wsGraphql, type ResultOf } from '@/core/graphql';
import { readStateOf } from '@/core/utils';

const GET_ANALYST_RECOMMENDATION_DETAIL = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      price_data { latest_price }
      broker_house_analyst {
        buy
        sell
        hold
        average_target_price
        expectation
        recommendations {
          broker_house { name code }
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

type Details = NonNullable<ResultOf<typeof GET_ANALYST_RECOMMENDATION_DETAIL>['get_stock_details']>;
export type Analyst = NonNullable<Details['broker_house_analyst']>;
export type AnalystReport = NonNullable<Analyst['recommendations']>[number];

/** What each broker house has written about a stock. */
export const useAnalystReports = () => {
  const [ask, { data, loading }] = useLazyWSQuery(GET_ANALYST_RECOMMENDATION_DETAIL);
  const getReports = useCallback(
    async (stock_code: string) => {
      const answer = await ask({ variables: { stock_code } });
      return answer.data?.get_stock_details?.broker_house_analyst ?? undefined;
    },
    [ask],
  );
  const details = data?.get_stock_details;
  return {
    getReports,
    analyst: details?.broker_house_analyst ?? undefined,
    state: readStateOf(details, loading),
  };
};
