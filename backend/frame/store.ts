import { deserialize, serialize } from 'node:v8';
import type { AwaitedTransfer, OwnedTransfer } from '../bank/transfers.ts';
import type { Hotline } from '../phone/hotlines.ts';
import type { Clock } from './clock.ts';
import type { Customer } from './customer.ts';
import type { Files } from './uploadedFiles.ts';
import type { Settings } from './settings.ts';
import { upgrade, UPGRADES } from './upgrades.ts';

/** What one running back end knows. A domain keeps its own records in a state of its own (`defineState`). */
export interface Store {
  clock: Clock;
  settings: Settings;
  /** How long it takes to try a password or a PIN on what is kept of it (`seal`). */
  sealCost: number;
  /** By id. */
  customers: Map<string, Customer>;
  /** What customers have uploaded. */
  files: Files;
  /** The transfers that any domain waits for. */
  awaited: () => AwaitedTransfer[];
  /** Whose all other transfers are. */
  owned: () => OwnedTransfer[];
  /** Whom customers can call. */
  hotlines: () => Hotline[];
  /** What a customer has in any domain, without money that has not come in. */
  holdingsOf: (customerId: string) => number;
  /** Whether that is nothing anywhere: money in one domain pays no debt in another. */
  isSettled: (customerId: string) => boolean;
  /** Lets every domain do what has become due. */
  catchUp: () => void;
}

/** The states of one store that a snapshot keeps, by name. */
const kept = new WeakMap<Store, Map<string, object>>();
const names = new Set<string>();

const keptStates = (store: Store) => {
  const states = kept.get(store) ?? new Map<string, object>();
  kept.set(store, states);
  return states;
};

/**
 * A domain's state: made when first asked for, one for each store. It outlives a restart under its name, so it holds
 * plain data only: records, lists, maps and sets.
 */
export const defineState = <State extends object>(name: string, create: (store: Store) => State) => {
  if (names.has(name)) throw new Error(`two states are called ${name}`);
  names.add(name);
  return (store: Store): State => {
    const states = keptStates(store);
    const known = states.get(name) as State | undefined;
    if (known) return known;
    const created = create(store);
    states.set(name, created);
    return created;
  };
};

/** What is kept under names that no domain has: for the test of older states. */
export const unreadStates = (store: Store) =>
  [...keptStates(store).keys()].filter((name) => !names.has(name));

/** A state that ends with the process: who is listening, and what is being answered right now. */
export const definePassingState = <State extends object>(create: () => State) => {
  const states = new WeakMap<Store, State>();
  return (store: Store): State => {
    const known = states.get(store);
    if (known) return known;
    const created = create();
    states.set(store, created);
    return created;
  };
};

interface Snapshot {
  /** How far the clock was moved. */
  moved: number;
  customers: Store['customers'];
  states: Map<string, object>;
  /** The domains whose seeded customers hold something already. */
  seeded: string[];
  /** How many steps have brought it to its form. */
  upgrades?: number;
}

/** Everything that the store knows. Records that several states share stay shared. */
export const writeSnapshot = (store: Store, seeded: string[]) =>
  serialize({
    moved: store.clock.moved(),
    customers: store.customers,
    states: keptStates(store),
    seeded,
    upgrades: UPGRADES.length,
  } satisfies Snapshot);

/** Takes up what a snapshot knows; answers which domains were seeded. */
export const readSnapshot = (store: Store, snapshot: Buffer) => {
  const { moved, customers, states, seeded, upgrades = 0 } = deserialize(snapshot) as Snapshot;
  store.clock.advance(moved);
  upgrade({ states, customers, now: store.clock.now() }, upgrades);
  store.customers = customers;
  kept.set(store, states);
  return seeded;
};
