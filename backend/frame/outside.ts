// What people and companies outside do by themselves: a bank pays, a clerk decides, a partner answers. Each acts some
// seconds after it was asked to. A test can hold one back.
import { defineDomain } from './domain.ts';
import { defineState, type Store } from './store.ts';

/** For instance "payouts". */
type Actor = string;

const heldOf = defineState('outside.held', () => new Set<Actor>());

/** Whether the actor has done by now what it was asked for at `since`; it takes `seconds`. */
export const hasActed = (store: Store, actor: Actor, since: number, seconds: number) =>
  !heldOf(store).has(actor) && store.clock.now() >= since + seconds * 1000;

export const outside = defineDomain({
  controls: (store: Store) => ({
    /** From now on the actor does nothing. */
    hold: ({ actor }: { actor: Actor }) => void heldOf(store).add(actor),
    release: ({ actor }: { actor: Actor }) => void heldOf(store).delete(actor),
  }),
});
