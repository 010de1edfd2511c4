import type { StockPricingAlertPeriodTime } from '@/core/constants/stock';
import {
  formatStockPrice,
  getTimeStringByPriceAlertPeriod,
  isSameAlert,
  type StockPricingAlert,
} from '@/core/stock';
import { t } from '@/core/texts';
import { ALERT_KINDS, type AlertKind } from './alertKinds';

/** What a new alert is compared with. */
export interface AlertFacts {
  /** The alerts that the stock has already. */
  existing: readonly StockPricingAlert[];
  lastPrice: number;
  /** By how much the price has changed over the chosen period, in percent. */
  change: number;
  /** What the customer's shares have gained, in percent. */
  growth: number;
  period: StockPricingAlertPeriodTime;
}

/** An error has to be mended first; a warning only tells that the stock is there already. */
export interface AlertMessage {
  type: 'error' | 'warning';
  text: string;
}

const error = (text: string): AlertMessage => ({ type: 'error', text });
const TEXTS = 'stock.stock_price_alert';
const percent = (value: number) => `${Number(Math.abs(value).toFixed(2))}`;

const duplicate = (kind: AlertKind, value: number, { period }: AlertFacts) =>
  t(`${TEXTS}.create_alert_${kind}.error_value_existed`, {
    exitedPrice: formatStockPrice(value),
    percent: percent(value),
    periodStr: getTimeStringByPriceAlertPeriod(period),
    alertValue: percent(value),
  });

/** Tells when what is waited for holds already. */
const reached = (kind: AlertKind, value: number, facts: AlertFacts): string | undefined => {
  const { lastPrice, change, growth, period } = facts;
  const price = { lastPrice: formatStockPrice(lastPrice) };
  const move = {
    percent: percent(value),
    lastTimePercent: percent(change),
    periodStr: getTimeStringByPriceAlertPeriod(period),
  };
  switch (kind) {
    case 'rise_above':
      return value <= lastPrice
        ? t(`${TEXTS}.create_alert_rise_above.warning_value_more_than_last_price`, price)
        : undefined;
    case 'drop_below':
      return value > lastPrice
        ? t(`${TEXTS}.create_alert_drop_below.warning_value_smaller_than_last_price`, price)
        : undefined;
    case 'move_above':
      return value < change
        ? t(`${TEXTS}.create_alert_move_above.warning_value_more_than_last_percent`, move)
        : undefined;
    case 'move_below':
      return value < -change
        ? t(`${TEXTS}.create_alert_move_below.warning_value_smaller_than_last_percent`, move)
        : undefined;
    case 'profit_at':
      return value <= growth
        ? t(`${TEXTS}.create_alert_profit_at.warning_value_more_than_current_growth`, {
            currentGrowth: growth.toFixed(1),
          })
        : undefined;
    case 'loss_at':
      return value < -growth
        ? t(`${TEXTS}.create_alert_loss_at.warning_value_more_than_current_loss`, {
            currentLoss: Math.abs(growth).toFixed(1),
          })
        : undefined;
  }
};

/** What there is to say about the value of a new alert. */
export const checkAlert = (kind: AlertKind, value: number, facts: AlertFacts): AlertMessage | undefined => {
  const { type, direction } = ALERT_KINDS[kind];
  if (!value) return error(t(`${TEXTS}.error_value_equal_zero`));
  if ((kind === 'move_below' || kind === 'loss_at') && value > 100)
    return error(t(`${TEXTS}.create_alert_${kind}.error_value_more_than_one_hundred_percent`));
  const isKnown = isSameAlert({ type, direction, alert_value: value, period_time: facts.period });
  if (facts.existing.some(isKnown)) return error(duplicate(kind, value, facts));
  const text = reached(kind, value, facts);
  return text ? { type: 'warning', text } : undefined;
};
