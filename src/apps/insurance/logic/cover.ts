// When a cover begins and ends, by the phone's calendar.
import { dayjs, formatDate, serverNow } from '@/core/utils';

/** Where no other day is chosen: the same time tomorrow. */
export const defaultStart = () => dayjs(serverNow()).add(1, 'day');

/** The last second of so many years. */
export const endOfCover = (start: dayjs.ConfigType, years: number) => {
  const end = dayjs(start).toDate();
  // Of 29 February this makes 1 March.
  end.setFullYear(end.getFullYear() + years);
  return dayjs(end).subtract(1, 'second');
};

/**
 * A chosen day begins at midnight. Customers abroad mean one of their own calendar, insurers one of Vietnam's: both have
 * begun by then.
 */
export const startOfCover = (day: dayjs.ConfigType) => {
  const midnight = dayjs(day).startOf('day');
  const inVietnam = Date.parse(`${midnight.format('YYYY-MM-DD')}T00:00:00+07:00`);
  return new Date(Math.max(midnight.valueOf(), inVietnam));
};

/** A renewed cover begins with the day after the old one's last. */
export const renewedCover = (expiredAt?: string | null) => {
  const start = dayjs(expiredAt ?? '')
    .add(1, 'day')
    .startOf('day');
  return { effectiveDate: start.toISOString(), expiredDate: endOfCover(start, 1).toISOString() };
};

/** A line ends between the day and the time, not within one. */
export const momentOfCover = (date?: dayjs.ConfigType) =>
  formatDate(date, { format: 'DD/MM/YYYY\u00a0HH:mm' });

export const hasPassed = (date?: string) => !!date && Date.parse(date) <= serverNow();
