// What a customer has in real estate: what was paid for the shares, what that has earned, and what sold ones still bring.
import type { Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';
import { profitOf } from './profits.ts';
import { accounts, packagesOf, paidAmountOf, worthOf } from './records.ts';

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

export const realEstateAssets = (store: Store, customerId: string) => {
  const own = packagesOf(store, customerId);
  const now = store.clock.now();
  return {
    balance: sum(own.map(paidAmountOf)) + balanceOf(store, accounts.proceeds(customerId)),
    interest: sum(own.map((one) => profitOf(one, now))),
  };
};

/** What counts for a rank goes by the properties' own prices. */
export const heldInRealEstate = (store: Store, customerId: string) =>
  sum(packagesOf(store, customerId).map(worthOf)) + balanceOf(store, accounts.proceeds(customerId));
