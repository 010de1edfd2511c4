import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useRefreshing, useVisits } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useSavings, useTierSpecialScheme } from '@/core/savings';
import { store } from '@/core/state';
import { useLogViewItemListing } from '@/core/tracking';
import { initUserInvestedStatus } from '@/core/user';
import { useLatest } from '@/core/utils';
import { useSavingTotals } from '../../logic/savingTotals';

/** The customer sees the home itself for this long, in ms. */
const BEFORE_INTRODUCTION = 1000;

/** Opens the introduction on a first visit, unless the customer has gone on by then. */
const useIntroduction = () => {
  const navigation = useNavigation();
  useEffect(() => {
    if (store.getState().appSetting.isSeenSAOnboarding) return undefined;
    const timer = setTimeout(() => {
      if (navigation.isFocused()) navigate('SavingsOnboardingScreen');
    }, BEFORE_INTRODUCTION);
    return () => clearTimeout(timer);
  }, [navigation]);
};

/** What the savings home loads: on the way in, on every visit and on a pull. */
export const useSavingsHome = () => {
  const { loadProductList } = useSavings();
  const scheme = useTierSpecialScheme();
  const { loadTotals, ...totals } = useSavingTotals();

  useIntroduction();
  const logViewItemListing = useLogViewItemListing();
  useEffect(() => {
    logViewItemListing({ product_type: 'ts' });
  }, [logViewItemListing]);

  const visit = useLatest(() => {
    void initUserInvestedStatus();
    void loadTotals();
    // Promotions begin and end while the app is open.
    void loadProductList();
  });
  useVisits(useCallback(() => visit.current(), [visit]));

  const refresh = () => Promise.allSettled([loadProductList(), loadTotals(), initUserInvestedStatus()]);
  return { scheme, totals, ...useRefreshing({ onRefreshing: refresh }) };
};
