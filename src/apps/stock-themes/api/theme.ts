import { askStock, stockGraphql, tellStock, type ResultOf } from '@/core/graphql';

/** Fields that several documents share stand in them as text. */
const BASKET = `
  id
  performance {
    num_of_stocks
    quantity
    sellable_quantity
    sellable_value
    tamv
    total_cost_value
    growth_rate
    growth_amount
  }
  basket_portfolio_items {
    stock_asset_id
    weight
    quantity
    sellable_quantity
    average_price
    stock_asset { code name logo }
    performance {
      previous_close
      latest_price
      percentage_change
      total_current_value
      growth_amount
      growth_rate
    }
  }
` as const;

const GET_THEME_DETAIL_INFO = stockGraphql(`
  query theme($theme_id: ID!) {
    theme(theme_id: $theme_id) {
      ... on Theme {
        id
        name
        logo_url
        description
        methodology
        risk_assessment
        is_forced_selling
        stock_portfolio_items { stock_asset_id weight stock_asset { code name logo } }
        subscription_plans { id type cost }
        subscription { id planId ended_at unsubscribed_at }
        supplier { name }
        theme_basket { id }
      }
      ... on ThemeNotFoundError { error_message }
    }
  }
`);

/** What an order for a basket needs, and no more: nothing else may stand in its way. */
const ORDERED = `
  id
  name
  logo_url
  subscription_plans { id type }
  subscription { id planId ended_at unsubscribed_at }
  stock_portfolio_items { stock_asset_id weight stock_asset { code } }
` as const;

const GET_THEME_TO_BUY = stockGraphql(`
  query theme($theme_id: ID!) {
    theme(theme_id: $theme_id) {
      ... on Theme { ${ORDERED} }
      ... on ThemeNotFoundError { error_message }
    }
  }
`);

const GET_THEME_TO_SELL = stockGraphql(`
  query theme($theme_id: ID!) {
    theme(theme_id: $theme_id) {
      ... on Theme { ${ORDERED} theme_basket { ${BASKET} } }
      ... on ThemeNotFoundError { error_message }
    }
  }
`);

const GET_THEME_BAKSET = stockGraphql(`
  query theme($theme_id: ID!) {
    theme(theme_id: $theme_id) {
      ... on Theme { id theme_basket { ${BASKET} } }
      ... on ThemeNotFoundError { error_message }
    }
  }
`);

const GET_THEME_REBALANCE_HISTORICAL = stockGraphql(`
  query theme($theme_id: ID!) {
    theme(theme_id: $theme_id) {
      ... on Theme { id rebalance_schedules { id status rebalanced_at } }
      ... on ThemeNotFoundError { error_message }
    }
  }
`);

const GET_THEME_DETAIL_HISTORICAL = stockGraphql(`
  query theme($theme_id: ID!) {
    theme(theme_id: $theme_id) {
      ... on Theme {
        id
        created_at
        historical_performance_chart { timestamp theme_index_performances historical_performances }
      }
      ... on ThemeNotFoundError { error_message }
    }
  }
`);

const GET_BASKET_PERFORMANCE_DATA = stockGraphql(`
  query theme($theme_id: ID!) {
    theme(theme_id: $theme_id) {
      ... on Theme {
        id
        theme_basket {
          basket_performance_chart { timestamp theme_index_performances basket_performances }
        }
      }
      ... on ThemeNotFoundError { error_message }
    }
  }
`);

const THEME_CANCEL_SUBSCRIPTION = stockGraphql(`
  mutation theme_cancel_subscription($theme_id: String!) {
    theme_cancel_subscription(theme_id: $theme_id) { status error_message }
  }
`);

type Found<Query> = Extract<NonNullable<Query>, { id?: unknown }>;
export type Theme = Found<ResultOf<typeof GET_THEME_DETAIL_INFO>['theme']>;
export type ThemeBasket = NonNullable<Found<ResultOf<typeof GET_THEME_BAKSET>['theme']>['theme_basket']>;
/** Only a sale stands on the basket. */
export type OrderedTheme = Found<ResultOf<typeof GET_THEME_TO_BUY>['theme']> & {
  theme_basket?: ThemeBasket | null;
};
export type ThemeBasketPortfolioItem = NonNullable<ThemeBasket['basket_portfolio_items']>[number];
type Schedules = Found<ResultOf<typeof GET_THEME_REBALANCE_HISTORICAL>['theme']>['rebalance_schedules'];
export type RebalanceSchedule = NonNullable<Schedules>[number];
export type Tested = Found<ResultOf<typeof GET_THEME_DETAIL_HISTORICAL>['theme']>;
type Held = Found<ResultOf<typeof GET_BASKET_PERFORMANCE_DATA>['theme']>['theme_basket'];
export type BasketChart = NonNullable<Held>['basket_performance_chart'];

export const ofTheme = (themeId: string) => `themeId:${themeId}`;

// Each of these is asked apart, and answers nothing when it can't be read: one that fails costs its own section.

/** A theme, with the customer's subscription to it. */
export const getThemeInfo = async (theme_id: string) => {
  const { data } = await askStock(GET_THEME_DETAIL_INFO, { variables: { theme_id } });
  return data?.theme && { theme: 'id' in data.theme ? data.theme : undefined };
};

export const getThemeToOrder = async (
  theme_id: string,
  type: 'BUY' | 'SELL',
): Promise<OrderedTheme | undefined> => {
  const variables = { theme_id };
  const { data } =
    type === 'BUY'
      ? await askStock(GET_THEME_TO_BUY, { variables })
      : await askStock(GET_THEME_TO_SELL, { variables });
  return data?.theme && 'id' in data.theme ? data.theme : undefined;
};

/** What the customer has of a theme. */
export const getThemeBasket = async (theme_id: string) => {
  const { data } = await askStock(GET_THEME_BAKSET, { variables: { theme_id } });
  return data?.theme && { basket: 'id' in data.theme ? data.theme.theme_basket : undefined };
};

export const getRebalanceSchedules = async (theme_id: string) => {
  const { data } = await askStock(GET_THEME_REBALANCE_HISTORICAL, { variables: { theme_id } });
  return data?.theme && (('id' in data.theme && data.theme.rebalance_schedules) || []);
};

export const getHistoricalData = async (theme_id: string) => {
  const { data } = await askStock(GET_THEME_DETAIL_HISTORICAL, { variables: { theme_id } });
  return data?.theme && 'id' in data.theme ? data.theme : undefined;
};

export const getBasketPerformance = async (theme_id: string) => {
  const { data } = await askStock(GET_BASKET_PERFORMANCE_DATA, { variables: { theme_id } });
  return (
    data?.theme && {
      chart: 'id' in data.theme ? data.theme.theme_basket?.basket_performance_chart : undefined,
    }
  );
};

export const cancelSubscription = async (theme_id: string) => {
  const { data, error } = await tellStock(THEME_CANCEL_SUBSCRIPTION, { theme_id });
  const { status, error_message: reason } = data?.theme_cancel_subscription ?? {};
  return { isDone: status === 'success', error, reason };
};
