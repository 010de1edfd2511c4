import { useCallback } from 'react';
import { useRefreshing, useVisits } from '@/core/hooks';
import {
  buySavings,
  useSavingPromotionProducts,
  useSavings,
  useTierSpecialScheme,
  type SavingProductInfo,
} from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';

/** What the entry offers, read anew whenever it comes into view and when it is pulled down. */
export const useSavingEntry = () => {
  const logEvent = useLogEvent();
  const { loadProductList } = useSavings();
  const { refetch, canShowScheme } = useTierSpecialScheme();
  const { productsToShow, challengeProducts, isAwaited } = useSavingPromotionProducts();
  const completedChallenge = useAppSelector(({ user }) => user?.completed_challenge ?? false);

  const latest = useLatest(() => Promise.allSettled([loadProductList(), refetch()]));
  const load = useCallback(() => latest.current(), [latest]);
  useVisits(load);

  const buyPromotion = (product: SavingProductInfo) => {
    const isFlexible = product.type === 'fs';
    logEvent('select_onboarding_item', {
      product_type: isFlexible ? 'sa' : 'ts',
      savings_term: isFlexible ? 'no-term' : (product.name ?? ''),
    });
    buySavings(product);
  };

  return {
    // Whoever has saved here before has no promotions, whoever brought them.
    hasPromotions: canShowScheme && (productsToShow.length > 0 || isAwaited),
    productsToShow,
    challengeProducts,
    isAwaited,
    completedChallenge,
    ...useRefreshing({ onRefreshing: load }),
    buyPromotion,
  };
};
