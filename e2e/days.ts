// Hours at which shares are traded or not, whatever day it is today.
import { DAY, isWorkingDay, midnight, ZONE } from '../backend/frame/workingDays.ts';
import type { Journey } from './journey.ts';
import './when.ts';

const WEDNESDAY = 3;
const AROUND = [-DAY, 0, DAY, 2 * DAY];

/** The next Wednesday of a week without holidays around it. */
const findWednesday = () => {
  let day = midnight(Date.now()) + DAY;
  while (new Date(day + ZONE).getUTCDay() !== WEDNESDAY || !AROUND.every((away) => isWorkingDay(day + away)))
    day += DAY;
  return day;
};
const wednesday = findWednesday();

/** Lets time pass until "10:00" of a Wednesday in Vietnam, or of a day after it. Shares are traded on both. */
export const goTo = (
  { backend: { control, store } }: Pick<Journey, 'backend'>,
  hour: string,
  { daysLater = 0 } = {},
) => {
  const moment = wednesday + daysLater * DAY + Date.parse(`1970-01-01T${hour}Z`);
  control.clock.advance({ seconds: (moment - store.clock.now()) / 1000 });
};
