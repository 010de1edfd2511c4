import { useRef } from 'react';
import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { saveOnboardingProduct } from '@/core/onboarding';
import { toStockPortfolio } from '@/core/securities';
import { store } from '@/core/state';
import type { HomeProduct } from '@/core/state/slices/home';
import { isAccountLinked, knowAccounts, partnerAccountOf } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';

/** How the customer came to the product. */
type ChoiceMethod = 'self_selected' | 'recommended';

const findStocks = async () => {
  await knowAccounts(['partner']);
  return isAccountLinked(partnerAccountOf(store.getState().stock))
    ? toStockPortfolio
    : () => navigate('STRodizoIntroductionScreen', { from: 'onboarding' });
};

const FIRST_SCREENS: Record<Exclude<HomeProduct, 'st'>, () => void> = {
  sa: () => navigate('OnboardingSavingScreen'),
  mf: () => navigate('OnboardingMFCategoryScreen'),
  is: () => navigate('OnboardingISProductScreen'),
};

/** Gives what takes a customer to the product that they begin with, and whether the way to stocks is still being found. */
export const useToOnboardingProduct = (method: ChoiceMethod) => {
  const logEvent = useLogEvent();
  /** The newest choice counts. */
  const wantsStocks = useRef(false);
  const [find, isFinding] = useSending(async () => {
    const open = await findStocks();
    return wantsStocks.current && open;
  });
  const toProduct = (product: HomeProduct) => {
    const position = method === 'self_selected' ? 'main_flow' : 'recommendation';
    logEvent('select_onboarding_product', { product_type: product, position });
    void saveOnboardingProduct(product, store.getState().user?.id ?? '');
    wantsStocks.current = product === 'st';
    if (product === 'st') void find();
    else FIRST_SCREENS[product]();
  };
  return [toProduct, isFinding] as const;
};
