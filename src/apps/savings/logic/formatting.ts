import { t } from '@/core/texts';
import { formatNumber } from '@/core/utils';

const UNKNOWN = '--';
const DAYS_A_MONTH = 30;

const isNumber = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);

/** A term in whole months, or in days below one month. */
export const convertTermString = (days?: number | null, short = false) => {
  if (!isNumber(days)) return UNKNOWN;
  const months = Math.floor(days / DAYS_A_MONTH);
  if (months < 1)
    return t(short ? 'sa_home.ts.duration_day_shortcut' : 'sa_home.ts.duration_day', { days, count: days });
  return t(short ? 'sa_home.ts.duration_month_shortcut' : 'sa_home.ts.duration_month', {
    months,
    count: months,
  });
};

/** A yearly rate: 0.065 is 6.50%. */
export const convertInterestRateString = (rate?: number | null) =>
  isNumber(rate)
    ? t('common.interest_rate_per_year', { rate: formatNumber(rate * 100, { decimalCount: 2 }) })
    : UNKNOWN;
