// Term products that only some customers are offered: VIPs by a list of the configuration, others by their tier.
import type { SavingProductInfo } from '@/apps/savings/state';
import { dayjs } from '../utils';
import { isFlexible, termOf } from './terms';

/** Products that some customers may buy until the list's end. */
export interface VipWhitelistEntry {
  userIds?: string[];
  productIds?: number[];
  endDate?: string;
}

/** An offer that ends so soon, in seconds, could not be bought any more. */
const TOO_LATE = 5;

const isOpen = ({ endDate }: VipWhitelistEntry) =>
  endDate !== undefined && dayjs.utc(endDate).diff(dayjs.utc(), 'second') > TOO_LATE;

/** The rate of the ordinary product with the same term. */
const ordinaryRate = (offer: SavingProductInfo, products: SavingProductInfo[]) =>
  products.find((product) => !isFlexible(product) && termOf(product) === termOf(offer))?.matureInterestRate
    ?.interestRate ?? 0;

const byTerm = (one: SavingProductInfo, other: SavingProductInfo) =>
  (termOf(one) ?? 0) - (termOf(other) ?? 0);

interface VipOffers {
  products: SavingProductInfo[];
  specialProducts: SavingProductInfo[];
  userId?: string;
  whitelist: VipWhitelistEntry[];
}

/** The special products that the configuration opens for this customer, the shortest term first. */
export const getVipProducts = ({ products, specialProducts, userId = '', whitelist }: VipOffers) => {
  const entry = whitelist.find(({ userIds }) => userIds?.includes(userId));
  if (!entry || !isOpen(entry)) return [];
  return specialProducts
    .filter(({ id }) => entry.productIds?.includes(Number(id)))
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
