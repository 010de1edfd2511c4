// Term products that only some customers are offered: VIPs by a list of the configuration, others by their tier.
import { dayjs, serverNow } from '../utils';
import type { SavingProductInfo } from './product';
import { isFlexible, termOf } from './terms';

/** Products that some customers may buy until the list's end. */
export interface VipWhitelistEntry {
  userIds?: string[];
  productIds?: number[];
  endDate?: string;
}

/** An offer that ends so soon, in seconds, could not be bought any more. */
const TOO_LATE = 5;

/** Whether what the list offers can still be bought. */
export const isStillOffered = ({ endDate }: VipWhitelistEntry) =>
  endDate !== undefined && dayjs.utc(endDate).diff(serverNow(), 'second') > TOO_LATE;

/** The term product among these that lasts as long. */
export const standInFor = (offer: SavingProductInfo, products: readonly SavingProductInfo[]) =>
  products.find((product) => !isFlexible(product) && termOf(product) === termOf(offer));

/** The rate of the ordinary product with the same term. */
const ordinaryRate = (offer: SavingProductInfo, products: SavingProductInfo[]) =>
  standInFor(offer, products)?.matureInterestRate?.interestRate ?? 0;

const byTerm = (one: SavingProductInfo, other: SavingProductInfo) =>
  (termOf(one) ?? 0) - (termOf(other) ?? 0);

const entryOf = (userId: string, whitelist: readonly VipWhitelistEntry[]) =>
  whitelist.find(({ userIds }) => userIds?.includes(userId));

const isListed =
  ({ productIds }: VipWhitelistEntry) =>
  ({ id }: SavingProductInfo) =>
    productIds?.includes(Number(id)) ?? false;

interface VipOffers {
  products: SavingProductInfo[];
  specialProducts: SavingProductInfo[];
  userId?: string;
  whitelist: VipWhitelistEntry[];
}

/** The special products that the configuration opens for this customer, the shortest term first. */
export const getVipProducts = ({ products, specialProducts, userId = '', whitelist }: VipOffers) => {
  const entry = entryOf(userId, whitelist);
  if (!entry || !isStillOffered(entry)) return [];
  return specialProducts
    .filter(isListed(entry))
    .map((product): SavingProductInfo => ({
      ...product,
      tag: product.tag ?? 'promotion_product',
      priorityWeight: 0,
      oldInterestRate: ordinaryRate(product, products),
      isVipProduct: true,
      endDate: entry.endDate,
    }))
    .toSorted(byTerm);
};

interface TierOffers {
  currentProducts: SavingProductInfo[];
  tsOffers?: SavingProductInfo[] | null;
}

/** The term offers of the customer's tier, the shortest term first. */
export const getTierProducts = ({ currentProducts, tsOffers }: TierOffers) =>
  (tsOffers ?? [])
    .map((offer): SavingProductInfo => ({
      ...offer,
      tag: 'promotion_product',
      priorityWeight: 0,
      oldInterestRate: ordinaryRate(offer, currentProducts),
      isCustomerTierProduct: true,
    }))
    .toSorted(byTerm);

/** Offers take the place of the ordinary product with their term, or join the list. */
const withOffers = (products: readonly SavingProductInfo[], offers: readonly SavingProductInfo[]) => {
  const merged = [...products];
  for (const offer of offers) {
    const replaced = standInFor(offer, merged);
    if (!replaced) merged.push(offer);
    else {
      const { priorityWeight, matureInterestRate } = replaced;
      merged[merged.indexOf(replaced)] = {
        ...offer,
        priorityWeight,
        oldInterestRate: matureInterestRate?.interestRate,
      };
    }
  }
  return merged.toSorted(byTerm);
};

/** A product list, flexible savings first, with the products that the configuration opens for this customer. */
export const mergingVipWhiteList = (
  userId: string,
  whitelist: readonly VipWhitelistEntry[],
  products: SavingProductInfo[],
  specialProducts: readonly SavingProductInfo[],
): SavingProductInfo[] => {
  const entry = entryOf(userId, whitelist);
  const [first, ...rest] = products;
  if (!entry || !first) return products;
  const offers = specialProducts
    .filter(isListed(entry))
    .map((product) => ({ ...product, tag: product.tag ?? 'promotion_product', priorityWeight: 0 }));
  return [first, ...withOffers(rest, offers)];
};

/** A product list, flexible savings first, with what the customer's tier offers. */
export const mergingTierSpecialOffer = (
  products: SavingProductInfo[],
  fsOffer?: SavingProductInfo,
  tsOffers?: readonly SavingProductInfo[] | null,
): SavingProductInfo[] => {
  const [first, ...rest] = products;
  if (!first) return products;
  const head =
    fsOffer?.pid && isFlexible(first)
      ? { ...fsOffer, priorityWeight: 0, oldInterestRate: first.matureInterestRate?.interestRate, type: 'fs' }
      : first;
  const offers = (tsOffers ?? []).map((offer) => ({
    ...offer,
    tag: 'promotion_product',
    isCustomerTierProduct: true,
  }));
  return [head, ...withOffers(rest, offers)];
};

const MOST_FEATURED = 5;

/** The products to show first: flexible savings, then those with a weight, the lightest first. */
export const getFilteredProductByOrder = (products: readonly SavingProductInfo[]) =>
  products
    .filter((product) => isFlexible(product) || (product.priorityWeight ?? 0) > 0)
    .toSorted((one, other) => (one.priorityWeight ?? 0) - (other.priorityWeight ?? 0))
    .slice(0, MOST_FEATURED);
