// The ids of requests that have done something, so that none does it twice. A phone sends one again within minutes, or
// when its owner opens the app the next time.
import { defineState, type Store } from './store.ts';

const KEPT = 30 * 24 * 60 * 60_000;

/** Ids by when they were used, the oldest first. */
export const defineDoneRequests = (name: string) => {
  const idsOf = defineState(name, () => new Map<string, number>());
  return {
    has: (store: Store, id: string) => idsOf(store).has(id),
    add: (store: Store, id: string) => {
      const ids = idsOf(store);
      const now = store.clock.now();
      for (const [old, usedAt] of ids) {
        if (usedAt > now - KEPT) break;
        ids.delete(old);
      }
      ids.set(id, now);
    },
    remove: (store: Store, id: string) => void idsOf(store).delete(id),
  };
};
