import { StockPricingAlertPeriodTime } from '../constants/stock';
import { t } from '../texts';

/** The period of a price alert in words; a week for what isn't known. */
export const getTimeStringByPriceAlertPeriod = (period?: string | null) => {
  if (period === StockPricingAlertPeriodTime.MONTH) return t('stock.stock_price_alert.range_time_text.month');
  if (period === StockPricingAlertPeriodTime.QUARTER)
    return t('stock.stock_price_alert.range_time_text.quarter');
  if (period === StockPricingAlertPeriodTime.YEAR) return t('stock.stock_price_alert.range_time_text.year');
  return t('stock.stock_price_alert.range_time_text.week');
};
