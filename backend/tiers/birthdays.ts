// Customers of the higher ranks are given a reward on their birthday.
import { defineState, type Store } from '../frame/store.ts';
import { grantReward } from '../savings/rewards.ts';
import { benefitsOf } from './ranks.ts';

const ZONE = 7 * 60 * 60 * 1000;
const PRESENT = 100_000;

/** Up to when birthdays were looked at. */
const state = defineState('tiers.birthdays', (store) => ({ until: store.clock.now() }));

/** When a birthday begins in Vietnam in the year of this moment. */
const birthdayIn = (now: number, birthday: string) => {
  const born = new Date(birthday);
  return Date.UTC(new Date(now + ZONE).getUTCFullYear(), born.getUTCMonth(), born.getUTCDate()) - ZONE;
};

export const giveBirthdayPresents = (store: Store) => {
  const now = store.clock.now();
  const days = state(store);
  for (const customer of store.customers.values()) {
    const birthday = customer.kyc?.birthday;
    if (!birthday || !benefitsOf(store, customer.id).birthdayPresentEnabled) continue;
    const at = birthdayIn(now, birthday);
    if (days.until < at && at <= now) grantReward(store, customer, PRESENT, { at });
  }
  days.until = Math.max(days.until, now);
};
