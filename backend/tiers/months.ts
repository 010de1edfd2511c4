// A month ends: what a customer had on average decides the rank, and a new highest average earns points.
import { defineState, type Store } from '../frame/store.ts';
import { ZONE } from '../frame/workingDays.ts';
import { notify } from '../notifications/notify.ts';
import { giveBirthdayPresents } from './birthdays.ts';
import { earnPoints } from './points.ts';
import { endTrials, isPromised, setTier, tierFor, tierOf } from './ranks.ts';

const MINUTE = 60 * 1000;

/** When the month of this moment began, or the one so many months later. */
const monthOf = (time: number, later = 0) => {
  const day = new Date(time + ZONE);
  return Date.UTC(day.getUTCFullYear(), day.getUTCMonth() + later) - ZONE;
};

const state = defineState('tiers.averages', (store) => ({
  /** Up to when this month's averages are known. */
  until: monthOf(store.clock.now()),
  /** By customer: each moment has added its part of the month. */
  averages: new Map<string, number>(),
}));

const changeRank = (store: Store, customerId: string, average: number, at: number) => {
  const before = tierOf(store, customerId, at);
  if (isPromised(store, customerId)) return;
  setTier(store, customerId, tierFor(average).name);
  // A rank that is being tried goes on.
  const after = tierOf(store, customerId, at);
  if (after === before) return;
  const isHigher = after.minThreshold > before.minThreshold;
  notify(store, customerId, isHigher ? 'tier_increased' : 'tier_decreased', {
    link: isHigher ? 'tier-increased' : 'tier-decreased',
    at,
  });
};

const closeMonth = (store: Store, end: number) => {
  const { averages } = state(store);
  for (const [customerId, exact] of averages) {
    const average = Math.round(exact);
    // The points belong to the month that has ended. Whoever is still to be verified earns them with a later month.
    if (store.customers.get(customerId)?.kyc?.status === 'approved')
      earnPoints(store, customerId, average, end - 1);
    changeRank(store, customerId, average, end);
  }
  averages.clear();
};

/** What has a day of its own: presents, and the ends of trials. */
const passDays = (store: Store, until: number) => {
  giveBirthdayPresents(store, until);
  for (const { customerId, at } of endTrials(store, until))
    notify(store, customerId, 'tier_trial_ended', { link: 'tier-trial-end', at });
};

/** Follows what everybody has, and closes the months that have ended. */
const followAssets = (store: Store) => {
  const months = state(store);
  const now = store.clock.now();
  if (now - months.until < MINUTE && now < monthOf(months.until, 1)) return;
  const assets = [...store.customers.keys()].map((id) => [id, store.holdingsOf(id)] as const);
  while (months.until < now) {
    const end = monthOf(months.until, 1);
    const reached = Math.min(now, end);
    const part = (reached - months.until) / (end - monthOf(months.until));
    for (const [id, held] of assets) months.averages.set(id, (months.averages.get(id) ?? 0) + held * part);
    months.until = reached;
    if (reached < end) continue;
    // The rank of a day is the one that the month before has earned.
    passDays(store, end);
    closeMonth(store, end);
  }
};

/** Does what has become due since the last time, in its order, however long ago that was. */
export const passTime = (store: Store) => {
  followAssets(store);
  passDays(store, store.clock.now());
};
