// Wrong guesses at a code or a password slow down whoever makes them, and nobody else. A new code gives no new guesses.
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';

const GUESSES = 5;
const FIRST_PAUSE = 60_000;
const LONGEST_PAUSE = 60 * 60_000;

interface Guesses {
  wrong: number;
  pausesUntil: number;
}

const guessesOf = defineState('identity.guesses', () => new Map<string, Guesses>());

/**
 * Whether a guess at somebody's secret is right. After five wrong ones comes a pause, each longer than the last. `secret`
 * also names who guesses, wherever that may be a stranger.
 */
export const guess = (store: Store, secret: string, isRight: () => boolean) => {
  const all = guessesOf(store);
  const { wrong, pausesUntil } = all.get(secret) ?? { wrong: 0, pausesUntil: 0 };
  const now = store.clock.now();
  if (pausesUntil > now) refuse('too_many_guesses');
  if (isRight()) {
    all.delete(secret);
    return true;
  }
  const pauses = (wrong + 1) / GUESSES;
  const pause = Number.isInteger(pauses) ? Math.min(FIRST_PAUSE * 2 ** (pauses - 1), LONGEST_PAUSE) : 0;
  // No pause is no time at all, also for a clock that is set back a little.
  all.set(secret, { wrong: wrong + 1, pausesUntil: pause && now + pause });
  return false;
};
