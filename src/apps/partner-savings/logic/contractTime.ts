import { dayjs, serverNow } from '@/core/utils';

/** Whole days from a date until now. */
export const getHoldingDay = (date?: string | null): number =>
  date ? dayjs(serverNow()).diff(date, 'day') : 0;
