// People who trade by themselves: they always offer shares, and take what customers put up, part by part.
import { hasActed } from '../frame/outside.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { OUTSIDE } from '../ledger/ledger.ts';
import { openPackage } from './packages.ts';
import { PROPERTIES, propertyOf, type Property } from './properties.ts';
import { packageOf, packagesOf, paidPerShare, sharesOnSale, stateOf, type SellRequest } from './records.ts';
import { offerShares, sellShares } from './trading.ts';

interface Person {
  id: string;
  first_name: string;
  /** What is asked for a share beyond what was paid for it, as a part of the property's price. */
  gain: number;
  /** How many shares are offered at once. */
  offers: number;
}

export const PEOPLE: readonly Person[] = [
  { id: 're-person-1', first_name: 'Hương', gain: 0.03, offers: 10 },
  { id: 're-person-2', first_name: 'Quang', gain: 0.05, offers: 6 },
  { id: 're-person-3', first_name: 'Thảo', gain: -0.02, offers: 4 },
];

/** Nobody pays more for a share than what was paid into it and this part of the property's price. */
const MOST_GAIN = 0.2;

/** The company began to sell so long ago. */
const SOLD_FOR = 300 * DAY;

const marketOf = defineState('realEstate.market', (store) => ({ soldAt: store.clock.now() - SOLD_FOR }));
export const soldAt = (store: Store) => marketOf(store).soldAt;

/** Divides what the customers don't hold among the people. */
export const handOut = (store: Store, property: Property, held: number) => {
  const rest = property.shares - held;
  const part = Math.floor(rest / PEOPLE.length);
  PEOPLE.forEach(({ id: ownerId }, index) => {
    const shares = index ? part : rest - part * (PEOPLE.length - 1);
    openPackage(store, { property, ownerId, shares, soldAt: soldAt(store) });
  });
};

/** Each of them has one offer of each property, with what is due by now paid. */
const offerAgain = (store: Store) => {
  const now = store.clock.now();
  const { sellRequests } = stateOf(store);
  const isOffered = (sellerId: string, property: Property) =>
    sellRequests.some(
      (one) =>
        one.status === 'started' &&
        one.sellerId === sellerId &&
        packageOf(store, one)?.propertyId === property.id,
    );
  for (const { id, gain, offers } of PEOPLE) {
    for (const property of PROPERTIES.filter(({ isTraded }) => isTraded)) {
      if (isOffered(id, property)) continue;
      const own = packagesOf(store, id).find(
        (one) => one.propertyId === property.id && one.shares > sharesOnSale(store, one.id),
      );
      if (!own) continue;
      for (const due of [...own.installments, ...own.fees]) if (due.at <= now) due.paidAt ??= due.at;
      const shares = Math.min(offers, own.shares - sharesOnSale(store, own.id));
      const price = Math.round(paidPerShare(own) + gain * property.price);
      offerShares(store, { packageId: own.id, sellerId: id, shares, price });
    }
  }
};

const isFair = (store: Store, offer: SellRequest) => {
  const one = packageOf(store, offer)!;
  return offer.price <= paidPerShare(one) + MOST_GAIN * propertyOf(one).price;
};

/** A half of what a customer offers is taken at a time. */
const takeOffers = (store: Store) => {
  for (const offer of stateOf(store).sellRequests) {
    const { status, sharesLeft, sellerId, takenAt, createdAt } = offer;
    if (status !== 'started' || sharesLeft === 0 || !store.customers.has(sellerId) || !isFair(store, offer))
      continue;
    if (!hasActed(store, 'property buyers', takenAt ?? createdAt, 20)) continue;
    const shares = Math.min(sharesLeft, Math.ceil(offer.shares / 2));
    offer.sharesLeft -= shares;
    offer.takenAt = store.clock.now();
    const buyer = PEOPLE[offer.shares % PEOPLE.length]!;
    sellShares(store, offer, { buyerId: buyer.id, shares, from: OUTSIDE });
  }
};

export const trade = (store: Store) => {
  takeOffers(store);
  offerAgain(store);
};
