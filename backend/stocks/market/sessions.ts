// When the exchange trades.
import { DAY, isWorkingDay, midnight } from '../../frame/workingDays.ts';

/** An opening auction, trading in two halves, a closing auction. */
export type Session = 'ATO' | 'OPENING' | 'LUNCH_BREAK' | 'ATC' | 'CLOSED';

const MINUTE = 60 * 1000;
const HOUR = 60 * MINUTE;

const DAY_PLAN: { start: number; status: Session }[] = [
  { start: 9 * HOUR, status: 'ATO' },
  { start: 9 * HOUR + 15 * MINUTE, status: 'OPENING' },
  { start: 11 * HOUR + 30 * MINUTE, status: 'LUNCH_BREAK' },
  { start: 13 * HOUR, status: 'OPENING' },
  { start: 14 * HOUR + 30 * MINUTE, status: 'ATC' },
  { start: 14 * HOUR + 45 * MINUTE, status: 'CLOSED' },
];
export const OPENS = 9 * HOUR;
export const CLOSES = 14 * HOUR + 45 * MINUTE;
const SETTLED = 16 * HOUR;
/** How long shares are traded on a day, without the auctions. */
const TRADING_TIME = 3 * HOUR + 45 * MINUTE;

/** The first start of such a session after `time`. */
export const nextSessionStart = (time: number, status: Session): number => {
  for (let day = midnight(time); ; day += DAY) {
    const next = isWorkingDay(day)
      ? DAY_PLAN.find((session) => session.status === status && day + session.start > time)
      : undefined;
    if (next) return day + next.start;
  }
};

/** The session of that moment, and when it ends. */
export const sessionAt = (time: number): { status: Session; endsAt: number } => {
  const day = midnight(time);
  const index = isWorkingDay(time) ? DAY_PLAN.findLastIndex(({ start }) => day + start <= time) : -1;
  const following = DAY_PLAN[index + 1];
  return index < 0 || !following
    ? { status: 'CLOSED', endsAt: nextSessionStart(time, 'ATO') }
    : { status: DAY_PLAN[index]!.status, endsAt: day + following.start };
};

/** For a while after the close the day's trades are settled. */
export const isSettling = (time: number) => {
  const day = midnight(time);
  return isWorkingDay(time) && time >= day + CLOSES && time < day + SETTLED;
};

/** How much of a day's trading is over, from 0 to 1: it stands still in the auctions and at noon. */
export const tradedShare = (time: number) => {
  const passed = time - midnight(time);
  const traded = DAY_PLAN.reduce((sum, { start, status }, index) => {
    const end = DAY_PLAN[index + 1]?.start ?? start;
    return status === 'OPENING' ? sum + Math.min(Math.max(passed - start, 0), end - start) : sum;
  }, 0);
  return traded / TRADING_TIME;
};

/** Every trading day of these years, by its midnight. */
const calendar: number[] = [];
const numbers = new Map<number, number>();
const FIRST = midnight(Date.UTC(2015, 0, 2));
const LAST = midnight(Date.UTC(2045, 0, 1));

export const tradingDays = () => {
  if (!calendar.length)
    for (let day = FIRST; day < LAST; day += DAY)
      if (isWorkingDay(day)) numbers.set(day, calendar.push(day) - 1);
  return calendar;
};

/** The day whose prices hold at `time`, as its place among the trading days: from nine o'clock on that day itself. */
export const tradingDayAt = (time: number) => {
  tradingDays();
  let day = midnight(time - OPENS);
  while (!numbers.has(day)) day -= DAY;
  return numbers.get(day)!;
};
