import type { SavingInterestRate } from '@/core/savings';
import type { FSOffer } from '@/core/state/slices/fs';
import type { TextKey } from '@/core/texts';
import type { RolloverProduct } from '../api/rollover';

type Translate = (key: TextKey, values?: { rate: string }) => string;

/** What happens to the money at the end of its term. */
export interface SettlementOption {
  /** The product of the new term; for flexible savings their offer. */
  pid: string;
  settlementType: 'term_savings' | 'flexible_savings';
  name: string;
  /** In days. */
  duration?: number;
  matureInterestRate: Pick<SavingInterestRate, 'interestRate' | 'duration'>;
}

const rateOf = ({ matureInterestRate }: RolloverProduct) => matureInterestRate?.interestRate ?? 0;

/** The best by a measure; among equals the first. */
const best = (products: RolloverProduct[], measure: (product: RolloverProduct) => number) => {
  const most = Math.max(...products.map(measure));
  return products.filter((product) => measure(product) === most);
};

/** The product itself or one as long, else the one that pays best. */
const choose = (products: readonly RolloverProduct[]) => {
  const [first] = products;
  const offered = products.filter(({ isRollover }) => isRollover);
  if (first?.isRollover || offered.length === 0) return offered[0];
  const asLong = offered.filter(({ duration }) => duration === first?.duration);
  if (asLong.length > 0) return best(asLong, rateOf)[0];
  return best(best(offered, rateOf), ({ duration }) => duration ?? 0)[0];
};

export const flexibleOption = (offerId: string | null | undefined, t: Translate): SettlementOption => ({
  pid: offerId ?? '',
  settlementType: 'flexible_savings',
  name: t('common.flexible_saving'),
  duration: 0,
  matureInterestRate: { interestRate: 0, duration: 0 },
});

/** An option as it is called once the flexible offer is known. */
export const withOffer = (option: SettlementOption | undefined, offer: FSOffer | null | undefined) =>
  option?.settlementType === 'flexible_savings' ? { ...option, pid: offer?.id ?? '' } : option;

const toOption = (product: RolloverProduct): SettlementOption => ({
  pid: product.pid ?? '',
  settlementType: 'term_savings',
  name: product.name ?? '',
  duration: product.duration ?? 0,
  matureInterestRate: {
    interestRate: product.matureInterestRate?.interestRate ?? 0,
    duration: product.matureInterestRate?.duration ?? 0,
  },
});

/** What comes next, with its rate: a special offer is followed by one that pays less. */
export const nameWithRate = (name: string, rate: number | null | undefined, t: Translate) =>
  `${name} - ${typeof rate === 'number' ? t('common.interest_rate_per_year', { rate: (rate * 100).toFixed(2) }) : '--'}`;

/** In days: what flexible savings earn is shown for a month. */
const MONTH = 30;

/** Everything that the money can do: the new terms, and flexible savings. */
export const settlementOptions = (
  products: readonly RolloverProduct[],
  { offer, t }: { offer?: FSOffer | null; t: Translate },
): SettlementOption[] => [
  ...products.filter(({ isRollover }) => isRollover).map(toOption),
  {
    ...flexibleOption(offer?.id, t),
    matureInterestRate: { interestRate: offer?.interest_rate ?? undefined, duration: MONTH },
  },
];

/** What a new account does at the end of its term unless the customer chooses something else. */
export const proposeSettlement = (
  products: readonly RolloverProduct[],
  { productPid, offerId, t }: { productPid: string; offerId?: string | null; t: Translate },
): SettlementOption => {
  const product = choose(products);
  if (!product) return flexibleOption(offerId, t);
  const option = toOption(product);
  const name =
    option.pid === productPid
      ? t('ts_confirm_purchase_screen.auto_renew')
      : nameWithRate(option.name, rateOf(product), t);
  return { ...option, name };
};
