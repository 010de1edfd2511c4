import { useState } from 'react';
import { useReturning } from '@/core/hooks';
import type { DateRange } from '@/core/securities';
import { getDateRange } from '@/core/stock';

/** The last days up to today, which is another day for whoever comes back tomorrow, until the customer chooses others. */
export const useLastDays = (days: number) => {
  const [latest, setLatest] = useState(() => getDateRange(days));
  const [chosen, choose] = useState<DateRange>();
  useReturning(() => setLatest(getDateRange(days)));
  return [chosen ?? latest, choose] as const;
};
