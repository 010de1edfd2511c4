import { StockPricingAlertPeriodTime } from '../constants/stock';
import { t } from '../texts';

/** The period of a price alert in words; a week for what isn't known. */
export const getTimeStringByPriceAlertPeriod = (period?: string | null) => {
  if (period === StockPricingAlertPeriodTime.MONTH) return t('stock.alert_period.month');
  if (period === StockPricingAlertPeriodTime.QUARTER) return t('stock.alert_period.quarter');
  if (period === StockPricingAlertPeriodTime.YEAR) return t('stock.alert_period.year');
  return t('stock.alert_period.week');
};
