// Pushes: a browser hears those for its token while it is open.
import type { Customer } from '../frame/customer.ts';
import { defineDomain } from '../frame/domain.ts';
import { streamEvents } from '../frame/events.ts';
import { Followers } from '../frame/followers.ts';
import { definePassingState, defineState, type Store } from '../frame/store.ts';
import { knownCustomer } from '../identity/accounts.ts';
import { deviceOf } from '../identity/sessions.ts';

export interface PushMessage {
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
}

interface SentPush {
  customerId: string;
  title: string;
  text: string;
  sentAt: string;
}

const shown = defineState('push.shown', () => [] as SentPush[]);

/** The pushes that customers have seen, the latest first. */
export const shownPushes = (store: Store) => shown(store).toReversed();

const followersOf = definePassingState(() => new Followers<PushMessage>());

/** Sends a push to the phone that the customer is signed in on, if any. */
export const sendPush = (store: Store, customer: Customer, message: PushMessage) => {
  const { title = '', body: text = '' } = message.notification ?? {};
  if (title || text)
    shown(store).push({ customerId: customer.id, title, text, sentAt: store.clock.date().toISOString() });
  const token = deviceOf(store, customer.id)?.fcm_token;
  if (token) followersOf(store).tell(token, message);
};

export const push = defineDomain({
  routes: {
    '/push/follow': (request, store) => {
      const token = new URL(request.url).searchParams.get('token') ?? '';
      return streamEvents(request, (send) =>
        followersOf(store).add(token, (message) => send(JSON.stringify(message))),
      );
    },
  },
  controls: (store: Store) => ({
    /** Sends a push to the customer with this phone number or e-mail address. */
    send: ({ to, ...message }: PushMessage & { to: string }) =>
      sendPush(store, knownCustomer(store, to), message),
  }),
});
