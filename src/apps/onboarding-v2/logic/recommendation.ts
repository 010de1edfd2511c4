import { store } from '@/core/state';
import type { Recommendation } from '@/core/state/slices/onboardingV2';
import type { HomeProduct } from '@/core/state/slices/home';

type Tendency = NonNullable<Recommendation['user_investing_tendency']>;
type Wish = Partial<Record<Tendency, HomeProduct>>;

const INVESTING: Wish = { safe: 'sa', balanced: 'mf', growth: 'st' };
/** A mix for longer than a year. */
const MIXED_LONG: Wish = { safe: 'mf', balanced: 'mf', growth: 'st' };
const MIXED: Wish = { safe: 'sa', balanced: 'st', growth: 'st' };

const wishOf = ({ user_current_interest: interest, user_investing_term: term }: Recommendation): Wish => {
  if (interest === 'investing') return INVESTING;
  if (interest === 'mixed') return term === 'over12_month' ? MIXED_LONG : MIXED;
  return {};
};

/** The product that suits the answers of the questionnaire; savings where they say too little. */
export const recommendedProduct = (answers: Recommendation): HomeProduct => {
  const tendency = answers.user_investing_tendency;
  return (tendency && wishOf(answers)[tendency]) ?? 'sa';
};

/** How many months a product needs to even out its ups and downs, as its description says. */
const NEEDED: Partial<Record<HomeProduct, number>> = { mf: 12, st: 36 };
/** The most that an answer stands for. */
const MONTHS: Partial<Record<NonNullable<Recommendation['user_investing_term']>, number>> = {
  '1to3_month': 3,
  '4to6_month': 6,
  '7to12_month': 12,
};

/** Whether a product asks for more time than the customer has named. */
export const takesLonger = (
  product: HomeProduct,
  { user_current_interest: interest, user_investing_term: term }: Recommendation,
) => {
  // Whoever only wants to invest is not asked for how long: what is kept was said on an earlier way.
  const months = interest === 'mixed' && term ? MONTHS[term] : undefined;
  return months !== undefined && months < (NEEDED[product] ?? 0);
};

export const getProductRecommendation = () =>
  recommendedProduct(store.getState().onboardingV2.recommendation);
