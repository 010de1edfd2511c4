// Who may buy what. The app shows each customer only these; whoever names another product gets it neither.
import { readDocument } from '../documents/index.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { formerAccounts } from '../identity/former.ts';
import { benefitsOf, tierOf } from '../tiers/ranks.ts';
import {
  findOffer,
  findProduct,
  FIRST_DEPOSIT_FROM,
  FLEXIBLE_OFFER,
  isForFirstSavings,
  PRODUCTS,
  type Product,
} from './products.ts';
import { checkReward } from './rewards.ts';

interface Whitelist {
  whitelist: { userIds: string[]; productIds: number[]; endDate: string }[];
}

const isListed = (store: Store, customer: Customer, { id }: Product) => {
  const { whitelist = [] } = readDocument<Whitelist>(store, 'documents/vip_configs/special_products') ?? {};
  const entry = whitelist.find(({ userIds }) => userIds.includes(customer.id));
  return !!entry?.productIds.includes(Number(id)) && Date.parse(entry.endDate) > store.clock.now();
};

export const holdsSavings = ({ invested_status: held }: Customer) =>
  held.savings || held.term_savings || held.group_savings;

/** Whether somebody has saved here with an earlier account. */
export const hasSavedBefore = (store: Store, customerId: string) =>
  formerAccounts(store, customerId).some((id) => {
    const former = store.customers.get(id);
    return !!former && holdsSavings(former);
  });

/** The first savings are still to come. */
const isNewSaver = (store: Store, customer: Customer) =>
  !holdsSavings(customer) && !hasSavedBefore(store, customer.id);

/**
 * What is on sale, as a customer reads it. The app offers first savings to whoever saves nothing yet: whoever has come back
 * doesn't read of them, else they would be refused at the very end.
 */
export const productsFor = (store: Store, customer: Customer | null) =>
  !customer || holdsSavings(customer) || isNewSaver(store, customer)
    ? PRODUCTS
    : PRODUCTS.filter(({ pid }) => !isForFirstSavings(pid));

const isOpenTo = (store: Store, customer: Customer, product: Product) => {
  switch (product.reserved) {
    case 'first':
      return isNewSaver(store, customer) && !!customer.referred_code;
    case 'challenge':
      return isNewSaver(store, customer) && customer.completed_challenge === true;
    case 'both':
      return isNewSaver(store, customer) && customer.completed_challenge === true && !!customer.referred_code;
    case 'vip':
      return tierOf(store, customer.id).type === 'premium' && isListed(store, customer, product);
    case 'tier':
      return benefitsOf(store, customer.id).tsProductOffers.some(({ pid }) => pid === product.pid);
    default:
      return true;
  }
};

/** A term product that the customer may buy. */
export const productFor = (store: Store, customer: Customer, pid: string) => {
  const product = findProduct(pid);
  if (product && isOpenTo(store, customer, product)) return product;
  return refuse(product?.reserved === 'first' ? 'first_savings_once' : 'product_not_found');
};

/** Whether the customer's rank pays more for a large first deposit, which is still to come. */
export const hasFirstDepositOffer = (store: Store, { id, invested_status }: Customer) =>
  !invested_status.savings && !hasSavedBefore(store, id) && !!benefitsOf(store, id).fsProductSpecialOffer;

/** A flexible offer that the customer may save so much under. */
export const offerFor = (store: Store, customer: Customer, id: string, amount: number) => {
  const { fsProductOffer, fsProductSpecialOffer } = benefitsOf(store, customer.id);
  const isLargeFirst = amount >= FIRST_DEPOSIT_FROM && hasFirstDepositOffer(store, customer);
  const offers = [FLEXIBLE_OFFER, fsProductOffer, isLargeFirst ? fsProductSpecialOffer : null];
  const isOpen = offers.some((offer) => offer?.id === id);
  return (isOpen && findOffer(id)) || refuse('product_not_found');
};

/** Investors save with their reward only while that is open to all, or as affiliates. */
const canSaveReward = (store: Store, { status, referral_level }: Customer) =>
  status !== 'invested' ||
  referral_level === 'AFFILIATE' ||
  readDocument<{ enable_reward_all?: boolean }>(store, 'documents/configs/enable_reward')
    ?.enable_reward_all === true;

/** Refuses a part of a deposit into savings that the reward can't or may not pay. */
export const checkSavedReward = (
  store: Store,
  customer: Customer,
  wish: { rewardAmount: number; amount: number },
) => {
  if (wish.rewardAmount > 0 && !canSaveReward(store, customer)) refuse('invalid_reward_amount');
  checkReward(store, customer.id, wish);
};
