// People who trade by themselves: they always offer shares, and take what customers put up, part by part.
import { hasActed } from '../frame/outside.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { OUTSIDE } from '../ledger/ledger.ts';
import { openPackage } from './packages.ts';
import { PROPERTIES, propertyOf, type Property } from './properties.ts';
import {
  openPerShare,
  packageOf,
  packagesOf,
  sharesOnSale,
  stateOf,
  worthPerShare,
  type Package,
  type SellRequest,
} from './records.ts';
import { offerShares, sellShares } from './trading.ts';

interface Person {
  id: string;
  first_name: string;
  /** How many shares are offered at once. */
  offers: number;
}

export const PEOPLE: readonly Person[] = [
  { id: 're-person-1', first_name: 'Hương', offers: 10 },
  { id: 're-person-2', first_name: 'Quang', offers: 6 },
  { id: 're-person-3', first_name: 'Thảo', offers: 4 },
];

/** What all of them ask for a share beyond its worth, as a part of the property's price. */
const GAIN = 0.05;

export const askedFor = (one: Package) => Math.round(worthPerShare(one) + GAIN * propertyOf(one).price);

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
  for (const { id, offers } of PEOPLE) {
    for (const property of PROPERTIES.filter(({ isTraded }) => isTraded)) {
      if (isOffered(id, property)) continue;
      const own = packagesOf(store, id).find(
        (one) => one.propertyId === property.id && one.shares > sharesOnSale(store, one.id),
      );
      if (!own) continue;
      const onSale = sharesOnSale(store, own.id);
      // Whoever has taken some and not paid yet gets them as they were offered.
      if (!onSale)
        for (const due of [...own.installments, ...own.fees]) if (due.at <= now) due.paidAt ??= due.at;
      const shares = Math.min(offers, own.shares - onSale);
      offerShares(store, { packageId: own.id, sellerId: id, shares, price: askedFor(own) });
    }
  }
};

/** What a share costs in the end: its price, and the instalments that are still open. */
const costOf = (store: Store, offer: SellRequest) =>
  Math.round(offer.price + openPerShare(packageOf(store, offer)!));

/** Nobody pays more than what they ask themselves, or what another customer asks. */
const isFair = (store: Store, offer: SellRequest) => {
  const one = packageOf(store, offer)!;
  return (
    Math.round(offer.price) <= askedFor(one) &&
    stateOf(store).sellRequests.every(
      (other) =>
        other.status !== 'started' ||
        other.sharesLeft === 0 ||
        other.sellerId === offer.sellerId ||
        packageOf(store, other)!.propertyId !== one.propertyId ||
        costOf(store, other) >= costOf(store, offer),
    )
  );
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
