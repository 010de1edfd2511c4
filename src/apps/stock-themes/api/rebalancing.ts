import { askStock, stockGraphql, tellStock, type ResultOf } from '@/core/graphql';

const GET_REBALANCE_SCHEDULE = stockGraphql(`
  query theme_rebalance_schedule($schedule_id: ID!) {
    theme_rebalance_schedule(schedule_id: $schedule_id) {
      id
      theme_id
      status
      rebalanced_at
      rebalance_registered_basket { status }
      rebalance_stocks { old_weight new_weight stock_asset { code } }
    }
  }
`);

const GET_THEME_REBALANCE_DETAIL = stockGraphql(`
  query theme($theme_id: ID!) {
    theme(theme_id: $theme_id) {
      ... on Theme { id name theme_basket { id basket_portfolio_items { stock_asset_id } } }
      ... on ThemeNotFoundError { error_message }
    }
  }
`);

const THEME_REGISTER_REBALANCE_SCHEDULE = stockGraphql(`
  mutation theme_register_rebalance_schedule($schedule_id: ID!) {
    theme_register_rebalance_schedule(schedule_id: $schedule_id) { status }
  }
`);

export type ThemeRebalanceSchedule = NonNullable<
  ResultOf<typeof GET_REBALANCE_SCHEDULE>['theme_rebalance_schedule']
>;

/** A rebalancing with its theme; nothing when either can't be read. */
export const getRebalanceSchedule = async (schedule_id: string) => {
  const { data } = await askStock(GET_REBALANCE_SCHEDULE, { variables: { schedule_id } });
  const rebalanceSchedule = data?.theme_rebalance_schedule;
  if (!rebalanceSchedule?.theme_id) return undefined;
  const answer = await askStock(GET_THEME_REBALANCE_DETAIL, {
    variables: { theme_id: rebalanceSchedule.theme_id },
  });
  const theme = answer.data?.theme;
  return theme && 'id' in theme ? { rebalanceSchedule, theme } : undefined;
};

export const themeRegisterRebalanceSchedule = async (schedule_id: string) => {
  const { data, error } = await tellStock(THEME_REGISTER_REBALANCE_SCHEDULE, { schedule_id });
  return { isDone: data?.theme_register_rebalance_schedule?.status === 'success', error };
};
