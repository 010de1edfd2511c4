// The savings products on sale: one flexible offer and the term products.
import type { Context } from '../frame/context.ts';

export const MIN_DEPOSIT = 200_000;
export const MAX_FLEXIBLE_BALANCE = 500_000_000;

export const FLEXIBLE_OFFER = {
  id: 'offer-flexible-2026',
  interest_rate: 0.045,
  management_fee: 0.005,
  start_date: '2026-01-01T00:00:00.000Z',
  created_at: '2026-01-01T00:00:00.000Z',
  property: {
    id: 'property-flexible',
    name: 'Tích luỹ linh hoạt',
    featured_image: '/static/mavelo-apps-v2/home/mavelo-product/sa_1.png',
    developer: null,
  },
};

interface TermProduct {
  pid: string;
  months: number;
  rate: number;
  tag?: 'popular_product' | 'best_product' | 'promotion_product';
  special?: boolean;
}

const TERM_PRODUCTS: TermProduct[] = [
  { pid: 'ts-1m', months: 1, rate: 0.048 },
  { pid: 'ts-3m', months: 3, rate: 0.055, tag: 'popular_product' },
  { pid: 'ts-6m', months: 6, rate: 0.062 },
  { pid: 'ts-9m', months: 9, rate: 0.065 },
  { pid: 'ts-12m', months: 12, rate: 0.07, tag: 'best_product' },
  { pid: 'ts-3m-first', months: 3, rate: 0.08, tag: 'promotion_product', special: true },
];

/** What is paid when the money is taken back before the term has ended. */
const PREMATURE_RATE = 0.01;

const toProduct = ({ pid, months, rate, tag = undefined, special = false }: TermProduct, index: number) => {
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
    id: pid,
    pid,
    code: pid.toUpperCase(),
    months,
    type: 'ts',
    status: 'active',
    issuerId: 'mavelo',
    image: '/static/mavelo-apps-v2/home/mavelo-product/sa_1.png',
    tag: tag ?? '',
    priorityWeight: index,
    specialProduct: special,
    duration,
    minAmount: MIN_DEPOSIT,
    maxAmount: 2_000_000_000,
    minDepositAmount: MIN_DEPOSIT,
    maxDepositAmount: special ? 100_000_000 : 2_000_000_000,
    internalRemainingAmount: 50_000_000_000,
    externalRemainingAmount: 50_000_000_000,
    managementFeeRate: 0,
    matureInterestRate: mature,
    prematureInterestRates: [premature],
    interestRates: [premature, mature],
    startDate: '2026-01-01T00:00:00.000Z',
    endDate: null,
    createdAt: '2026-01-01T00:00:00.000Z',
    updatedAt: '2026-01-01T00:00:00.000Z',
  };
};

export type Product = ReturnType<typeof toProduct>;

export const PRODUCTS = TERM_PRODUCTS.map(toProduct);
export const findProduct = (pid: string) => PRODUCTS.find((product) => product.pid === pid);

export const productResolvers = {
  name: ({ months }: Product, _: unknown, { language }: Context) =>
    language === 'en' ? `${months}-month savings` : `Tích luỹ ${months} tháng`,
  description: ({ specialProduct }: Product, _: unknown, { language }: Context) => {
    if (!specialProduct) return '';
    return language === 'en' ? 'For your first term savings' : 'Dành cho khoản tích luỹ có kỳ hạn đầu tiên';
  },
};
