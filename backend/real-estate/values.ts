// What a customer's shares are worth: what was paid for them, and what that has earned.
import type { Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';
import { propertyOf } from './properties.ts';
import { accounts, interestAt, packagesOf, paidAmountOf } from './records.ts';

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

export const realEstateAssets = (store: Store, customerId: string) => {
  const own = packagesOf(store, customerId);
  const now = store.clock.now();
  return {
    balance: sum(own.map(paidAmountOf)),
    interest: sum(own.map((one) => interestAt(one, propertyOf(one).profit, now))),
  };
};

/** With what a seller still gets. */
export const heldInRealEstate = (store: Store, customerId: string) =>
  realEstateAssets(store, customerId).balance + balanceOf(store, accounts.proceeds(customerId));
