import { inVietnam, serverNow } from '@/core/utils';

const PROFIT_DAY = 28;

/** The last day of this month. */
export const getEndDateOfThisMonth = () => inVietnam(serverNow()).endOf('month').format('DD/MM/YYYY');

/** Whole days until the next 28th. */
export const getRemainDateToGetInterest = () => {
  const today = inVietnam(serverNow());
  if (today.date() <= PROFIT_DAY) return PROFIT_DAY - today.date();
  return today.date(1).add(1, 'month').date(PROFIT_DAY).diff(today, 'day');
};
