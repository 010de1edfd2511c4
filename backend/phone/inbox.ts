// Whose phone shows what: messages, pushes, and the transfers that the app has asked for.
import { statement } from '../bank/statement.ts';
import { sendingTime } from '../bank/transfers.ts';
import type { Store } from '../frame/store.ts';
import { findCustomer, hasLeft } from '../identity/accounts.ts';
import { sentMessages } from '../identity/messages.ts';
import { shownPushes } from '../push/index.ts';

/** As many as a page shows. */
const LATEST = 30;

export interface Person {
  /** A customer's id; before a sign-up the phone number or the e-mail address. */
  id: string;
  /** "" for whoever has left. */
  name: string;
}

export interface Letter {
  kind: 'sms' | 'mail' | 'push';
  who: string;
  to: string;
  title: string;
  text: string;
  sentAt: string;
}

const nameOf = (store: Store, id: string) => {
  if (hasLeft(store, id)) return '';
  const { last_name = '', first_name = '', phone, email } = store.customers.get(id) ?? {};
  return `${last_name} ${first_name}`.trim() || phone || email || id;
};

const lettersOf = (store: Store): Letter[] => {
  const messages = sentMessages(store).map(({ to, ...message }): Letter => ({
    ...message,
    to,
    kind: to.includes('@') ? 'mail' : 'sms',
    who: findCustomer(store, to)?.id ?? to,
    title: '',
  }));
  const pushes = shownPushes(store).map(({ customerId, ...push }): Letter => ({
    ...push,
    kind: 'push',
    who: customerId,
    to: nameOf(store, customerId),
  }));
  return [...messages, ...pushes].toSorted((one, other) => other.sentAt.localeCompare(one.sentAt));
};

/** What stands on the phone of one person, or on everybody's. */
export const readPhone = (store: Store, who: string | null) => {
  const letters = lettersOf(store);
  // What was asked for comes before accounts that take any amount at any time.
  const now = store.clock.now();
  const transfers = store
    .awaited()
    // What is sent by itself in a while can still be sent by hand.
    .map((transfer) => ({ ...transfer, isSent: (sendingTime(store, transfer) ?? Infinity) <= now }))
    .filter(({ endedAt, isSent }) => endedAt === undefined || isSent)
    .toReversed()
    .toSorted((one, other) => Number(one.amount === null) - Number(other.amount === null));
  const hotlines = store.hotlines();
  const entries = statement(store);
  const ids = new Set([
    ...letters.map((letter) => letter.who),
    ...transfers.map(({ customerId }) => customerId),
    ...entries.flatMap(({ customerId }) => customerId ?? []),
  ]);
  const isShown = (id: string | null) => !who || id === null || id === who;
  return {
    now: store.clock.date(),
    people: [...ids].map((id): Person => ({ id, name: nameOf(store, id) })),
    letters: letters.filter((letter) => isShown(letter.who)).slice(0, LATEST),
    transfers: transfers.filter(({ customerId }) => isShown(customerId)),
    hotlines: hotlines.filter(({ customerId }) => isShown(customerId)),
    entries: entries.filter(({ customerId }) => isShown(customerId)).slice(0, LATEST),
  };
};

export type Phone = ReturnType<typeof readPhone>;
