// Customers of the higher ranks are given a reward on their birthday.
import { defineState, type Store } from '../frame/store.ts';
import { monthsBefore, ZONE } from '../frame/workingDays.ts';
import { accountsOfHolder } from '../identity/former.ts';
import { grantReward } from '../savings/rewards.ts';
import { benefitsOf } from './ranks.ts';

const PRESENT = 100_000;

/** A birthday may be corrected; nobody has two within this time. */
const MONTHS_BETWEEN = 11;

/** When a customer was given the last present. */
const presents = defineState('tiers.presents', () => new Map<string, number>());

const hadPresent = (store: Store, customerId: string, at: number) =>
  accountsOfHolder(store, customerId).some(
    (id) => (presents(store).get(id) ?? -Infinity) > monthsBefore(at, MONTHS_BETWEEN),
  );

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
    const { id, kyc } = customer;
    if (kyc?.status !== 'approved' || !kyc.birthday) continue;
    const at = nextBirthday(days.until, kyc.birthday);
    if (at >= until || !benefitsOf(store, id, at).birthdayPresentEnabled || hadPresent(store, id, at))
      continue;
    presents(store).set(id, at);
    grantReward(store, customer, PRESENT, { at, isForBirthday: true });
  }
  days.until = Math.max(days.until, until);
};
