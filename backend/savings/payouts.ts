// Withdrawals are paid by themselves: small ones at once, above the limit after a clerk has looked at them.
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { benefitsOf } from '../tiers/ranks.ts';
import { approveTermWithdrawal, waitingTermWithdrawals } from './termWithdrawals.ts';
import { approveWithdrawal, waitingWithdrawals } from './withdrawals.ts';

/** In dong, by product: the app tells customers, too. Some ranks have a higher limit. */
export const AUTO_APPROVED = { fs: 50_000_000, ts: 50_000_000 };

interface Waiting {
  customerId: string;
  amount: number;
  at: number;
}

const isPaid = (store: Store, { customerId, amount, at }: Waiting, limit: number) => {
  const { autoWithdrawalEnabled, autoWithdrawalLimit } = benefitsOf(store, customerId);
  const isSmall = amount <= limit || (autoWithdrawalEnabled && amount <= autoWithdrawalLimit);
  return hasActed(store, 'payouts', at, isSmall ? 5 : 45);
};

export const payWithdrawals = (store: Store) => {
  for (const withdrawal of waitingWithdrawals(store))
    if (isPaid(store, withdrawal, AUTO_APPROVED.fs)) approveWithdrawal(store, withdrawal.id);
  for (const withdrawal of waitingTermWithdrawals(store)) {
    const amount = withdrawal.amount + withdrawal.interest - withdrawal.tax;
    if (isPaid(store, { ...withdrawal, amount }, AUTO_APPROVED.ts))
      approveTermWithdrawal(store, withdrawal.pid);
  }
};
