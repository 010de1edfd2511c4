import type { StockPricingAlertDirection, StockPricingAlertType } from '@/core/constants/stock';

interface Kind {
  type: StockPricingAlertType;
  direction: StockPricingAlertDirection;
  /** Its name in the analytics, once it is created. */
  event: string;
  /** The same for the press that begins it. */
  button: string;
}

/** What a customer can wait for. The names are those of their texts, too. */
export const ALERT_KINDS = {
  rise_above: {
    type: 'PRICE',
    direction: 'INCREASE',
    event: 'prices_rises_above',
    button: 'create_alert_rise_above',
  },
  drop_below: {
    type: 'PRICE',
    direction: 'DECREASE',
    event: 'price_drop_below',
    button: 'create_alert_price_drop_below',
  },
  move_above: {
    type: 'PERCHANGE',
    direction: 'INCREASE',
    event: 'price_move_up_by',
    button: 'create_alert_price_move_up',
  },
  move_below: {
    type: 'PERCHANGE',
    direction: 'DECREASE',
    event: 'price_move_down_by',
    button: 'create_alert_price_move_down',
  },
  profit_at: {
    type: 'GROWTH',
    direction: 'INCREASE',
    event: 'profit_at',
    button: 'create_alert_profit_at',
  },
  loss_at: { type: 'GROWTH', direction: 'DECREASE', event: 'loss_at', button: 'create_alert_lost_at' },
} as const satisfies Record<string, Kind>;
export type AlertKind = keyof typeof ALERT_KINDS;

export const ALERT_SCREENS = {
  rise_above: 'STCreatePriceAlertRiseAbove',
  drop_below: 'STCreatePriceAlertDropBelow',
  move_above: 'STCreatePriceAlertMoveAbove',
  move_below: 'STCreatePriceAlertMoveBelow',
  profit_at: 'STCreatePriceAlertProfitAt',
  loss_at: 'STCreatePriceAlertLossAt',
} as const satisfies Record<AlertKind, string>;

export const alertKindOf = (type: string, direction: string) =>
  (Object.keys(ALERT_KINDS) as AlertKind[]).find(
    (kind) => ALERT_KINDS[kind].type === type && ALERT_KINDS[kind].direction === direction,
  );

/** What was typed as the server takes it: whole dong for a price in thousands, else percent. */
export const alertValueOf = (kind: AlertKind, typed: string) => {
  const number = Number.parseFloat(typed) || 0;
  return ALERT_KINDS[kind].type === 'PRICE' ? Math.round(number * 1000) : number;
};
