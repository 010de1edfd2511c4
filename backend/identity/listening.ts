// What a customer follows over an open connection ends with the session in which that began.
import type { Session } from '../frame/context.ts';
import { definePassingState, type Store } from '../frame/store.ts';
import { isCurrent } from './sessions.ts';

/** How to end each, with whose it is. */
const openOf = definePassingState(() => new Map<() => void, Session>());

/** Has `end` called when the session is over. Answers how to forget it. */
export const endWith = (store: Store, session: Session | null | undefined, end: () => void) => {
  if (session) openOf(store).set(end, session);
  return () => void openOf(store).delete(end);
};

export const endListening = (store: Store) => {
  for (const [end, { customerId, id }] of openOf(store)) {
    if (isCurrent(store, customerId, id)) continue;
    openOf(store).delete(end);
    end();
  }
};
