import { frsGraphql, useFRSMutation, useLazyFRSQuery, type ResultOf } from '@/core/graphql';

const GET_STOCK_GROWTH_ALERTS = frsGraphql(`
  query stock_growth_alerts {
    stock_growth_alerts {
      id
      stock_asset_id
      stock_asset { code logo }
      growth_rate
      created_at
      updated_at
      viewed_at
      expired_at
    }
  }
`);

const UPDATE_VIEW_STOCK_GROWTH_ALERT = frsGraphql(`
  mutation update_view_stock_growth_alert($stock_growth_alert_id: ID!) {
    update_view_stock_growth_alert(stock_growth_alert_id: $stock_growth_alert_id) { status error_message }
  }
`);

export type ProfitMilestone = NonNullable<
  ResultOf<typeof GET_STOCK_GROWTH_ALERTS>['stock_growth_alerts']
>[number];

const NONE: ProfitMilestone[] = [];

/** The profits that the customer's stocks have reached and the customer hasn't seen yet. */
export const useAhaProfit = () => {
  const [getStockGrowthAlerts, { data }] = useLazyFRSQuery(GET_STOCK_GROWTH_ALERTS);
  // Nobody waits for it: what was not noted is shown once more.
  const [updateViewStockGrowthAlert] = useFRSMutation(UPDATE_VIEW_STOCK_GROWTH_ALERT, {
    onError: () => undefined,
  });
  return {
    listStockGrowth: data?.stock_growth_alerts ?? NONE,
    getStockGrowthAlerts,
    updateViewStockGrowthAlert,
  };
};
