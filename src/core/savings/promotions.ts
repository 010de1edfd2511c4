import { useMemo } from 'react';
import { DocumentPath, useQueryDocument } from '../cloud';
import { useAppSelector } from '../state';
import type { SavingProductInfo } from './product';
import { isFlexible, termOf } from './terms';
import { useIsReferred } from './tierOffer';

/** What the configuration adds to a special product: the texts of a scheme make it a promotion of that scheme. */
export type PromotionEntry = Pick<SavingProductInfo, 'id' | 'tags' | 'icon' | 'refProductId'>;

interface Offered {
  /** The special products. */
  listProduct: SavingProductInfo[];
  /** Whether promotions of the first investment apply. */
  passCondition: boolean;
  tsProduct: PromotionEntry[];
  normalList: SavingProductInfo[];
}

const standsInFor = (promotion: SavingProductInfo) => (product: SavingProductInfo) =>
  isFlexible(product) === isFlexible(promotion) &&
  (isFlexible(promotion) || termOf(product) === termOf(promotion));

/** The promotions of the first investment, by what earns them: a question answered, a referral, or both. */
export const getProductsForPromotion = ({ listProduct, passCondition, tsProduct, normalList }: Offered) => {
  const promotions = tsProduct.flatMap((entry): SavingProductInfo[] => {
    const product = passCondition && listProduct.find(({ id }) => id === entry.id);
    if (!product) return [];
    const oldInterestRate = normalList.find(standsInFor(product))?.matureInterestRate?.interestRate;
    return [{ ...product, ...entry, tag: 'promotion_product', oldInterestRate }];
  });
  const needing = (referral: boolean, challenge: boolean) =>
    promotions.filter(({ tags }) => !!tags?.referral === referral && !!tags?.challenge === challenge);
  return {
    challengeProducts: needing(false, true),
    referralProducts: needing(true, false),
    bothSchemeProducts: needing(true, true),
  };
};

/** The base list, where each primary entry takes the place of the product that it stands in for, or follows at the end. */
export const mergeProductLists = (primary: SavingProductInfo[], base: SavingProductInfo[]) => {
  const merged = [...base];
  for (const product of primary) {
    const place = base.findIndex(({ id }) => id === product.refProductId || id === product.id);
    if (place < 0) merged.push(product);
    else merged[place] = product;
  }
  return merged;
};

/** Whether the customer holds any of the app's own savings; until the server has said so, the balances tell. */
export const useHoldsSavings = () =>
  useAppSelector(({ user, portfolio }) => {
    if (!user?.invested_status) {
      const { savings_balance, term_savings_balance, group_savings_balance } = portfolio ?? {};
      return Boolean(savings_balance || term_savings_balance || group_savings_balance);
    }
    const { savings, term_savings, group_savings } = user.invested_status;
    return Boolean(savings || term_savings || group_savings);
  });

/** The promotions of the first investment; with `isForced` also for customers who hold savings. */
export const useSavingPromotionProducts = (isForced = false) => {
  const isReferred = useIsReferred();
  const holdsSavings = useHoldsSavings();
  const hasAnswered = useAppSelector(({ user }) => user?.completed_challenge === true);
  const listProduct = useAppSelector(({ ts }) => ts.listSpecialProducts);
  const normalList = useAppSelector(({ ts }) => ts.listNormalProducts);
  const isLoading = useAppSelector(({ ts }) => Boolean(ts.loading));
  const { data, isAwaited } = useQueryDocument<{ ts_promotion_products: PromotionEntry[] }>(
    DocumentPath.configs_ts,
  );
  const tsProduct = data.ts_promotion_products;

  const offered = useMemo(() => {
    const lists = getProductsForPromotion({
      listProduct,
      passCondition: isForced || !holdsSavings,
      tsProduct: tsProduct ?? [],
      normalList,
    });
    const { challengeProducts, referralProducts, bothSchemeProducts } = lists;
    const earnedByAnswer = hasAnswered ? challengeProducts : [];
    const productsToShow =
      isReferred && hasAnswered
        ? mergeProductLists(bothSchemeProducts, mergeProductLists(challengeProducts, referralProducts))
        : isReferred
          ? referralProducts
          : earnedByAnswer;
    return { ...lists, productsToShow };
  }, [listProduct, normalList, tsProduct, isForced, holdsSavings, isReferred, hasAnswered]);
  /** Nothing can be said of them yet. */
  return { ...offered, isAwaited: isAwaited || (isLoading && normalList.length === 0) };
};
