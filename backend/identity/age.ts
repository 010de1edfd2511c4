import type { Store } from '../frame/store.ts';
import { ZONE } from '../frame/workingDays.ts';

const ADULT = 18;

/** Whether somebody is of age in Vietnam. Whoever was born on no date that is known is not. */
export const isAdult = (store: Store, birthday: string | null | undefined) => {
  if (!birthday) return false;
  const day = new Date(birthday);
  return day.setUTCFullYear(day.getUTCFullYear() + ADULT) <= store.clock.now() + ZONE;
};
