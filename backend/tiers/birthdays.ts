// Customers of the higher ranks are given a reward on their birthday.
import { defineState, type Store } from '../frame/store.ts';
import { ZONE } from '../frame/workingDays.ts';
import { grantReward } from '../savings/rewards.ts';
import { benefitsOf } from './ranks.ts';

const PRESENT = 100_000;

/** Up to when birthdays were looked at. */
const state = defineState('tiers.birthdays', (store) => ({ until: store.clock.now() }));

/** When the first birthday from this moment on begins in Vietnam. */
const nextBirthday = (since: number, birthday: string) => {
  const born = new Date(birthday);
  const year = new Date(since + ZONE).getUTCFullYear();
  const beginsIn = (one: number) => Date.UTC(one, born.getUTCMonth(), born.getUTCDate()) - ZONE;
  return beginsIn(year) < since ? beginsIn(year + 1) : beginsIn(year);
};

/** Gives the presents of all birthdays that have begun before this moment. */
export const giveBirthdayPresents = (store: Store, until: number) => {
  const days = state(store);
  for (const customer of store.customers.values()) {
    const birthday = customer.kyc?.birthday;
    if (!birthday || customer.status === 'deactivated') continue;
    const at = nextBirthday(days.until, birthday);
    if (at < until && benefitsOf(store, customer.id, at).birthdayPresentEnabled)
      grantReward(store, customer, PRESENT, { at });
  }
  days.until = Math.max(days.until, until);
};
