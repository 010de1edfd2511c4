import type { Clock } from './clock.ts';
import type { Customer } from './customer.ts';
import type { Settings } from './settings.ts';

/** What one running back end knows. A domain keeps its own records in a state of its own (`defineState`). */
export interface Store {
  clock: Clock;
  settings: Settings;
  /** By id. */
  customers: Map<string, Customer>;
}

/** A domain's state: made when first asked for, one for each store. */
export const defineState = <State extends object>(create: (store: Store) => State) => {
  const states = new WeakMap<Store, State>();
  return (store: Store): State => {
    const known = states.get(store);
    if (known) return known;
    const created = create(store);
    states.set(store, created);
    return created;
  };
};
