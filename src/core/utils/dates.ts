import { useEffect, useState } from 'react';
import { dayjs } from './dayjs';
import { serverNow } from './serverTime';

type DateValue = dayjs.ConfigType;

/** A date as text, day first when no pattern is given; "" when there is no date. */
export const formatDate = (date: DateValue, { format = 'DD/MM/YYYY' }: { format?: string } = {}): string => {
  const value = date === null || date === undefined || date === '' ? undefined : dayjs(date);
  return value?.isValid() ? value.format(format) : '';
};

const HAS_ZONE = /(z|[+-]\d\d:?\d\d)$/i;

/** A server's date: milliseconds, also as text, or a text that is in UTC unless it names its zone. */
export const normalizeDate = (date: DateValue): dayjs.Dayjs => {
  if (typeof date !== 'string') return dayjs(date);
  if (/^\d+$/.test(date)) return dayjs(Number(date));
  return HAS_ZONE.test(date) ? dayjs(date) : dayjs.utc(date).local();
};

const HOURS_AHEAD = 7;

/** What a moment is by Vietnam's calendar and clock, wherever the phone is: to be read, not to be compared. */
export const inVietnam = (date: DateValue): dayjs.Dayjs => dayjs.utc(date).add(HOURS_AHEAD, 'hour');

/** The day that it is in Vietnam at a moment, wherever the phone is: the day of a price, of a trade, or on which a term begins. */
export const formatDayInVietnam = (date: DateValue, options?: { format?: string }): string =>
  date ? formatDate(inVietnam(normalizeDate(date)), options) : '';

/** The day until whose end something holds. It ends with Vietnam's day, when it is the next one further east. */
export const formatLastDay = formatDayInVietnam;

const secondsUntil = (end: DateValue) =>
  Math.max(0, Math.ceil(dayjs.utc(end).diff(serverNow(), 'second', true)) || 0);

/** The whole seconds left until a moment in UTC, by the servers' clock; stops at 0. */
export const useCountdown = (end: DateValue): number => {
  const [, setTick] = useState(0);
  const left = secondsUntil(end);
  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setTick((tick) => tick + 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return left;
};
