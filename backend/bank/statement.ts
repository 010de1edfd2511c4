// What the customers' own bank accounts show: the transfers that they sent, and the money that came back to them.
import { defineState, type Store } from '../frame/store.ts';
import { accountsOfHolder } from '../identity/former.ts';
import { move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';

interface Entry {
  /** Nobody's, for money that no domain was waiting for. */
  customerId: string | null;
  /** Whole dong; below 0 for what was sent. */
  amount: number;
  content: string;
  at: number;
}

const entries = defineState('bank.statement', () => [] as Entry[]);

/** The latest first. */
export const statement = (store: Store) => entries(store).toReversed();

export const recordSent = (store: Store, { amount, ...sent }: Omit<Entry, 'at'>) =>
  void entries(store).push({ ...sent, amount: -amount, at: store.clock.now() });

/** What customers owe for gifts that they had no right to. */
const owed = defineState('bank.owed', () => new Map<string, number>());

/** Keeps so much of what a customer is paid from now on, also with another account. */
export const keepBack = (store: Store, customerId: string, amount: number) =>
  void owed(store).set(customerId, (owed(store).get(customerId) ?? 0) + amount);

/** Money leaves the books for a customer's bank account. */
export const payOut = (
  store: Store,
  { from, customerId, amount, code }: { from: string; customerId: string; amount: number; code: string },
) => {
  move(store, { from, to: OUTSIDE, amount, memo: `${code} paid out` });
  let kept = 0;
  for (const id of accountsOfHolder(store, customerId)) {
    const part = Math.min(owed(store).get(id) ?? 0, amount - kept);
    if (part) keepBack(store, id, -part);
    kept += part;
  }
  if (kept) notify(store, customerId, 'gift_paid_back', { amount: kept, link: 'reward' });
  entries(store).push({
    customerId,
    amount: amount - kept,
    content: `MAVELO ${code}`,
    at: store.clock.now(),
  });
};
