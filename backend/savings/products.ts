// The savings products on sale: one flexible offer and the term products.
import type { Context } from '../frame/context.ts';
import type { Resolvers } from '../frame/domain.ts';
import { address } from '../frame/links.ts';

export const MIN_DEPOSIT = 200_000;
export const MAX_FLEXIBLE_BALANCE = 500_000_000;

const CREATED_AT = '2026-01-01T00:00:00.000Z';

/** Flexible savings, which the schema sells as if they were a property. */
const FLEXIBLE = 'property-flexible';

const toOffer = (id: string, interest_rate: number, management_fee: number) => ({
  id,
  interest_rate,
  /** What the customer earns: the rate less the fee. */
  net_interest_rate: interest_rate - management_fee,
  management_fee,
  start_date: CREATED_AT,
  created_at: CREATED_AT,
  property: {
    id: FLEXIBLE,
    name: 'Tích luỹ linh hoạt',
    featured_image: '/static/mavelo-apps-v2/home/mavelo-product/sa_1.png',
    developer: null,
  },
  property_price: null,
  num_of_shares: null,
});

export const FLEXIBLE_OFFER = toOffer('offer-flexible-2026', 0.045, 0.005);
/** For customers of the highest rank. */
export const DIAMOND_OFFER = toOffer('offer-flexible-diamond', 0.055, 0.005);

/** The same rank's rate for a large first deposit. */
export const FIRST_DEPOSIT_OFFER = toOffer('offer-flexible-diamond-first', 0.065, 0.005);
export const FIRST_DEPOSIT_FROM = 1_000_000_000;
export const MAX_FIRST_DEPOSIT = 50_000_000_000;

export const findOffer = (id: string) =>
  [FLEXIBLE_OFFER, DIAMOND_OFFER, FIRST_DEPOSIT_OFFER].find((offer) => offer.id === id);

/**
 * Whom a product is kept for: first savings, also with the challenge answered ("both": by a customer who was referred),
 * listed customers, or a rank's.
 */
type Reserved = 'first' | 'challenge' | 'both' | 'vip' | 'tier';

interface TermProduct {
  pid: string;
  /** The pid, where nothing else is given. */
  id?: string;
  months: number;
  rate: number;
  tag?: 'popular_product' | 'best_product' | 'promotion_product';
  reserved?: Reserved;
}

/** The configuration opens these for some customers. */
export const VIP_PRODUCTS = [9006, 9009];

const TERM_PRODUCTS: TermProduct[] = [
  { pid: 'ts-1m', months: 1, rate: 0.048 },
  { pid: 'ts-3m', months: 3, rate: 0.055, tag: 'popular_product' },
  { pid: 'ts-6m', months: 6, rate: 0.062 },
  { pid: 'ts-9m', months: 9, rate: 0.065 },
  { pid: 'ts-12m', months: 12, rate: 0.07, tag: 'best_product' },
  { pid: 'ts-3m-first', months: 3, rate: 0.08, tag: 'promotion_product', reserved: 'first' },
  { pid: 'ts-1m-challenge', months: 1, rate: 0.07, tag: 'promotion_product', reserved: 'challenge' },
  { pid: 'ts-3m-first-challenge', months: 3, rate: 0.085, tag: 'promotion_product', reserved: 'both' },
  {
    pid: 'ts-6m-vip',
    id: String(VIP_PRODUCTS[0]),
    months: 6,
    rate: 0.072,
    tag: 'promotion_product',
    reserved: 'vip',
  },
  {
    pid: 'ts-9m-vip',
    id: String(VIP_PRODUCTS[1]),
    months: 9,
    rate: 0.075,
    tag: 'promotion_product',
    reserved: 'vip',
  },
];

/** Offered through a customer's rank only. */
const TIER_PRODUCTS: TermProduct[] = [
  { pid: 'ts-6m-diamond', months: 6, rate: 0.068, tag: 'promotion_product', reserved: 'tier' },
  { pid: 'ts-12m-diamond', months: 12, rate: 0.076, tag: 'promotion_product', reserved: 'tier' },
];

/** What is paid when the money is taken back before the term has ended. */
const PREMATURE_RATE = 0.01;

const isFirst = (reserved: Reserved | undefined) => ['first', 'challenge', 'both'].includes(reserved ?? '');

const toProduct = (product: TermProduct, index: number) => {
  const { pid, id = pid, months, rate, tag, reserved } = product;
  const duration = months === 12 ? 365 : months * 30;
  const mature = {
    id: `${pid}-mature`,
    pid: `${pid}-mature`,
    type: 'mature',
    duration,
    durationKey: `${months}_month`,
    interestRate: rate,
    description: '',
  };
  const premature = {
    ...mature,
    id: `${pid}-premature`,
    pid: `${pid}-premature`,
    type: 'premature',
    interestRate: PREMATURE_RATE,
  };
  return {
    id,
    pid,
    code: pid.toUpperCase(),
    months,
    type: 'ts',
    status: 'active',
    issuerId: 'mavelo',
    image: '/static/mavelo-apps-v2/home/mavelo-product/sa_1.png',
    tag: tag ?? '',
    priorityWeight: index,
    specialProduct: !!reserved,
    reserved,
    duration,
    minAmount: MIN_DEPOSIT,
    maxAmount: 2_000_000_000,
    minDepositAmount: MIN_DEPOSIT,
    maxDepositAmount: isFirst(reserved) ? 100_000_000 : 2_000_000_000,
    internalRemainingAmount: 50_000_000_000,
    externalRemainingAmount: 50_000_000_000,
    managementFeeRate: 0,
    matureInterestRate: mature,
    prematureInterestRates: [premature],
    interestRates: [premature, mature],
    startDate: CREATED_AT,
    endDate: null,
    createdAt: CREATED_AT,
    updatedAt: CREATED_AT,
  };
};

export type Product = ReturnType<typeof toProduct>;

export const PRODUCTS = TERM_PRODUCTS.map(toProduct);
export const DIAMOND_PRODUCTS = TIER_PRODUCTS.map(toProduct);
export const findProduct = (pid: string) =>
  [...PRODUCTS, ...DIAMOND_PRODUCTS].find((product) => product.pid === pid);

/** One of these a customer. */
export const isForFirstSavings = (pid: string) => isFirst(findProduct(pid)?.reserved);

/** What is saved for as long without that offer. */
export const usualProduct = (pid: string) => {
  const own = findProduct(pid);
  return PRODUCTS.find(({ months, specialProduct }) => !specialProduct && months === own?.months);
};

/** Whether savings may go on in this product when their term ends. */
export const isForNextTerm = (pid: string | null | undefined) =>
  findProduct(pid ?? '')?.specialProduct === false;

const FIRST = { vi: 'Dành cho khoản tích luỹ đầu tiên', en: 'For your first savings' };

/** What a reserved product says of whoever may choose it. */
const CONDITIONS: Record<Reserved, Record<'vi' | 'en', string>> = {
  first: FIRST,
  challenge: FIRST,
  both: FIRST,
  vip: { vi: 'Dành cho khách hàng VIP', en: 'For VIP customers' },
  tier: { vi: 'Dành cho hạng Kim cương', en: 'For diamond members' },
};

export const productResolvers = {
  name: ({ months }: Product, _: unknown, { language }: Context) =>
    language === 'en' ? `${months}-month savings` : `Tích luỹ ${months} tháng`,
  description: ({ reserved }: Product, _: unknown, { language }: Context) =>
    reserved ? CONDITIONS[reserved][language === 'en' ? 'en' : 'vi'] : '',
  image: ({ image }: Product, _: unknown, context: Context) => address(image, context),
};

export const propertyResolvers: Resolvers['OfferProperty'] = {
  name: ({ id, name }, _, { language }) =>
    id === FLEXIBLE && language === 'en' ? 'Flexible savings' : (name ?? null),
  featured_image: ({ featured_image }, _, context) => address(featured_image, context) ?? null,
};
