// What reaches other people, such as messages to ever new numbers, has a measure for each caller and day.
import { refuse } from './errors.ts';
import { defineState, type Store } from './store.ts';
import { midnight } from './workingDays.ts';

const countedOf = defineState('frame.daily', () => ({ day: 0, counted: new Map<string, Set<string>>() }));

interface Measure {
  /** What is counted, for example "invitations". */
  name: string;
  most: number;
}

const today = (store: Store) => {
  const state = countedOf(store);
  const day = midnight(store.clock.now());
  if (state.day !== day) Object.assign(state, { day, counted: new Map() });
  return state.counted;
};

const ownKey = ({ name }: Measure, caller: string) => `own ${name} ${caller}`;

/** Counts what a caller touches today, the same thing once. Nothing counts when all of it together is too much. */
export const fitsToday = (store: Store, measure: Measure, caller: string, things: string[]) => {
  const { name, most } = measure;
  const counted = today(store);
  const key = `${name} ${caller}`;
  const own = counted.get(ownKey(measure, caller));
  const all = new Set([...(counted.get(key) ?? []), ...things.filter((thing) => !own?.has(thing))]);
  if (all.size > most) return false;
  counted.set(key, all);
  return true;
};

/** What has turned out to be the caller's own gives its place back, and takes none for the rest of the day. */
export const noteOwn = (store: Store, measure: Measure, caller: string, thing: string) => {
  const counted = today(store);
  const key = ownKey(measure, caller);
  counted.get(`${measure.name} ${caller}`)?.delete(thing);
  counted.set(key, new Set(counted.get(key)).add(thing));
};

/** Whether nothing new fits in any more. */
export const isUsedUp = (store: Store, { name, most }: Measure, caller: string) =>
  (today(store).get(`${name} ${caller}`)?.size ?? 0) >= most;

/** The same, and refuses what is too much. */
export const countToday = (...counted: Parameters<typeof fitsToday>) =>
  fitsToday(...counted) || refuse('too_many_today');
