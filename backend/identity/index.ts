import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { sentCode } from './codes.ts';
import { resolvers } from './resolvers.ts';
import { seedCustomers } from './seeds.ts';

export const identity = defineDomain({
  resolvers: { app: resolvers },
  seed: seedCustomers,
  controls: (store: Store) => ({
    /** The code that was last sent to a phone number or an e-mail address. */
    sentCode: ({ to }: { to: string }) => sentCode(store, to) ?? null,
  }),
});
