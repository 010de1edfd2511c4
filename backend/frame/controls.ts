// What tests may do to the frame itself.
import { defineDomain } from './domain.ts';
import { faultsOf, type Fault } from './faults.ts';
import type { Store } from './store.ts';

const SECOND = 1000;

interface Duration {
  days?: number;
  hours?: number;
  minutes?: number;
  seconds?: number;
}

export const clock = defineDomain({
  controls: (store: Store) => ({
    now: () => store.clock.date().toISOString(),
    advance: ({ days = 0, hours = 0, minutes = 0, seconds = 0 }: Duration) => {
      store.clock.advance((((days * 24 + hours) * 60 + minutes) * 60 + seconds) * SECOND);
      store.catchUp();
    },
  }),
});

export const faults = defineDomain({
  controls: (store: Store) => ({
    add: (fault: Fault) => void faultsOf(store).active.push({ ...fault }),
    clear: () => void (faultsOf(store).active = []),
  }),
});
