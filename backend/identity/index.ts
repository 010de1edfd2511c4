import { defineDomain, mergeResolvers } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { knownCustomer } from './accounts.ts';
import { sentCode } from './codes.ts';
import { endListening } from './listening.ts';
import { sentMessages } from './messages.ts';
import { blockPin, unblockPin } from './pins.ts';
import { codeResolvers } from './resolvers/codes.ts';
import { customerResolvers } from './resolvers/customer.ts';
import { pinResolvers } from './resolvers/pins.ts';
import { signInResolvers } from './resolvers/sign-in.ts';
import { seedCustomers } from './seeds.ts';
import { endSession } from './sessions.ts';

/** A customer by phone number or e-mail address. */
interface Who {
  customer: string;
}

export const identity = defineDomain({
  resolvers: { app: mergeResolvers([customerResolvers, signInResolvers, codeResolvers, pinResolvers]) },
  seed: seedCustomers,
  catchUp: endListening,
  controls: (store: Store) => ({
    /** The code that was last sent to a phone number or an e-mail address. */
    sentCode: ({ to }: { to: string }) => sentCode(store, to) ?? null,
    /** All SMS and e-mails, the latest first. */
    sentMessages: () => sentMessages(store),
    endSession: ({ customer }: Who) => endSession(store, knownCustomer(store, customer).id),
    /** Blocks the PIN for an hour, or (`manual`) until support lifts the block. */
    blockPin: ({ customer, manual }: Who & { manual?: boolean }) =>
      blockPin(store, knownCustomer(store, customer), manual),
    unblockPin: ({ customer }: Who) => unblockPin(store, knownCustomer(store, customer)),
  }),
});
