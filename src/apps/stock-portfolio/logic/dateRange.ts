/*
 * Checks a chosen range of days and returns a text key for each end that is wrong. Both ends are
 * judged separately, so a reversed range can mark the two at once, and an empty result for both
 * means that the range is fine.
 */
import { RODIZO_RELEASE_DATE } from '@/core/constants/stock';
import type { DateRange } from '@/core/securities';
import { isBiggerThanDays, isDateAfterDate } from '@/core/stock';
import type { TextKey } from '@/core/texts';

const LONGEST = 365;

/** What is wrong with a range that the customer has chosen, at either end. */
export const rangeErrors = ({ startDate, endDate }: DateRange): { from?: TextKey; to?: TextKey } => {
  const isReversed = isDateAfterDate(startDate, endDate);
  // The first match wins, so a range that is too long hides the other errors. From 01/06/2023 to
  // 01/06/2024 is 366 days because of the leap day, one more than LONGEST.
  const fromError = (): TextKey | undefined => {
    if (isBiggerThanDays(startDate, endDate, LONGEST))
      return 'stock.rodizo_transaction_filter.error_date_range';
    if (isDateAfterDate(RODIZO_RELEASE_DATE, startDate))
      return 'stock.rodizo_transaction_filter.error_from_date_1';
    return isReversed ? 'stock.rodizo_transaction_filter.error_from_date_2' : undefined;
  };
  const toError = (): TextKey | undefined => {
    if (isReversed) return 'stock.rodizo_transaction_filter.error_to_date_1';
    return isDateAfterDate(endDate) ? 'stock.rodizo_transaction_filter.error_to_date_2' : undefined;
  };
  return { from: fromError(), to: toError() };
};
