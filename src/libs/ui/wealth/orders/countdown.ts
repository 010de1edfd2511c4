import { dayjs } from '@/core/utils';

type DateValue = Parameters<typeof dayjs>[0];

export interface CountdownDates {
  startDate: DateValue;
  /** A day after the start. */
  endDate?: DateValue;
  /** Four hours before the end. */
  dangerDate?: DateValue;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const hoursAndMinutes = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 3600))}:${twoDigits(Math.floor((seconds % 3600) / 60))}`;

export const endOf = ({ startDate, endDate }: CountdownDates) =>
  endDate ?? dayjs.utc(startDate).add(24, 'hour');

/** Where a count-down stands: whether it runs, what part of it is left, whether the end is near. */
export const countdownAt = (now: DateValue, secondsLeft: number, dates: CountdownDates) => {
  const start = dayjs.utc(dates.startDate);
  const end = dayjs.utc(endOf(dates));
  const danger = dates.dangerDate ? dayjs.utc(dates.dangerDate) : end.subtract(4, 'hour');
  const isRunning = start.isBefore(now) && end.isAfter(now);
  return {
    isRunning,
    partLeft: isRunning ? secondsLeft / end.diff(start, 'second') : 1,
    isEndNear: isRunning && danger.isBefore(now),
  };
};
