// Days in Vietnam, and when banks work there: Monday to Friday, except on public holidays. The back end counts by it, too.

// Node finds only what is named in full.
import { dayByMoon } from './moon.ts';

export const DAY = 24 * 60 * 60 * 1000;
/** Vietnam's clock is ahead of UTC. */
export const ZONE = 7 * 60 * 60 * 1000;
const FRIDAY = 5;
const NOON = 12 * 60 * 60 * 1000;

/** The same each year: New Year, reunification, labour, independence. */
const HOLIDAYS = ['01-01', '04-30', '05-01', '09-01', '09-02'];
const byMoon = new Map<number, readonly number[]>();
/** Another date each year: Tết with the day before and three after it, and the day of the Hùng kings. */
const moonHolidays = (year: number) => {
  const known = byMoon.get(year);
  if (known) return known;
  const tet = dayByMoon(year, 1, 1);
  const days = [...[-1, 0, 1, 2, 3].map((day) => tet + day * DAY), dayByMoon(year, 3, 10)];
  byMoon.set(year, days);
  return days;
};

/** The start of the day in Vietnam. */
export const midnight = (time: number) => Math.floor((time + ZONE) / DAY) * DAY - ZONE;

/** Noon of the day so many months before, by Vietnam's calendar: the 31st becomes the last day of a shorter month. */
export const monthsBefore = (time: number, months: number) => {
  const day = new Date(time + ZONE);
  const [year, month] = [day.getUTCFullYear(), day.getUTCMonth() - months];
  const lastOfMonth = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return Date.UTC(year, month, Math.min(day.getUTCDate(), lastOfMonth)) - ZONE + DAY / 2;
};

export const isWorkingDay = (time: number) => {
  const day = new Date(time + ZONE);
  const date = day.toISOString().slice(5, 10);
  const isHoliday =
    HOLIDAYS.includes(date) || moonHolidays(day.getUTCFullYear()).includes(midnight(time) + ZONE);
  return day.getUTCDay() !== 0 && day.getUTCDay() !== 6 && !isHoliday;
};

/** The start of the first working day after a moment's own day. */
export const nextWorkingDay = (time: number) => {
  let day = midnight(time) + DAY;
  while (!isWorkingDay(day)) day += DAY;
  return day;
};

/**
 * When the term of money begins that arrives at `time`: at once on a working day; after noon before days off, and on
 * them, with the next working day.
 */
export const termStart = (time: number) => {
  const today = midnight(time);
  const isInTime = isWorkingDay(time) && (time < today + NOON || isWorkingDay(today + DAY));
  return isInTime ? time : nextWorkingDay(time);
};

/** When money earns that is put into flexible savings: that of a Friday begins with the next week, too. */
export const flexibleStart = (time: number) =>
  isWorkingDay(time) && new Date(time + ZONE).getUTCDay() !== FRIDAY ? time : nextWorkingDay(time);
