// Withdrawals are paid by themselves: small ones at once, above the limit after a clerk has looked at them.
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { approveTermWithdrawal, waitingTermWithdrawals } from './termWithdrawals.ts';
import { approveWithdrawal, waitingWithdrawals } from './withdrawals.ts';

/** In dong, by product: the app tells customers, too. */
export const AUTO_APPROVED = { fs: 50_000_000, ts: 50_000_000 };

const isPaid = (store: Store, { amount, at }: { amount: number; at: number }, limit: number) =>
  hasActed(store, 'payouts', at, amount <= limit ? 5 : 45);

export const payWithdrawals = (store: Store) => {
  for (const withdrawal of waitingWithdrawals(store))
    if (isPaid(store, withdrawal, AUTO_APPROVED.fs)) approveWithdrawal(store, withdrawal.id);
  for (const withdrawal of waitingTermWithdrawals(store))
    if (isPaid(store, withdrawal, AUTO_APPROVED.ts)) approveTermWithdrawal(store, withdrawal.pid);
};
