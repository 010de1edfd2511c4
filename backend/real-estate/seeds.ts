/*
 * Gives one seeded customer packages of the properties that the table lists, and tells the
 * hand-out of each property how many shares that took, 0 where none is listed. That customer must
 * be in the store first, and ends up marked as invested.
 */
import type { Store } from '../frame/store.ts';
import { seededCustomers } from '../identity/seeds.ts';
import { openPackage } from './packages.ts';
import { handOut, soldAt } from './people.ts';
import { PROPERTIES } from './properties.ts';
import { grantReward } from '../savings/rewards.ts';

/** What the seeded holder has of each property. */
const HELD: Record<string, number> = { 'property-vuon-sen': 5, 'property-doi-thong': 3 };

export const seedRealEstate = (store: Store) => {
  const customer = store.customers.get(seededCustomers.shareholder.id)!;
  for (const property of PROPERTIES) {
    const shares = HELD[property.id] ?? 0;
    if (shares) openPackage(store, { property, ownerId: customer.id, shares, soldAt: soldAt(store) });
    handOut(store, property, shares);
  }
  customer.status = 'invested';
  customer.invested_status.real_estate = true;
  grantReward(store, customer, 500_000);
};
