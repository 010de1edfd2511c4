import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { saveOnboardingProduct } from '@/core/onboarding';
import { toStockPortfolio } from '@/core/securities';
import { store } from '@/core/state';
import type { HomeProduct } from '@/core/state/slices/home';
import { isAccountLinked, knowAccounts, partnerAccountOf, type AccountState } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';

/** How the customer came to the product. */
type ChoiceMethod = 'self_selected' | 'recommended';

/** The portfolio shows what is there, also to customers who may have an account: one can be opened from there, too. */
const isInPortfolio = (account: AccountState) => account === 'unknown' || isAccountLinked(account);

const findStocks = async () => {
  await knowAccounts(['partner']);
  return isInPortfolio(partnerAccountOf(store.getState().stock))
    ? toStockPortfolio
    : () => navigate('STRodizoIntroductionScreen', { from: 'onboarding' });
};

const FIRST_SCREENS: Record<Exclude<HomeProduct, 'st'>, () => void> = {
  sa: () => navigate('OnboardingSavingScreen'),
  mf: () => navigate('OnboardingMFCategoryScreen'),
  is: () => navigate('OnboardingISProductScreen'),
};

/** Gives what takes a customer to the product that they begin with, and whether that is still being found. */
export const useToOnboardingProduct = (method: ChoiceMethod) => {
  const logEvent = useLogEvent();
  return useSending(async (product: HomeProduct) => {
    const position = method === 'self_selected' ? 'main_flow' : 'recommendation';
    logEvent('select_onboarding_product', { product_type: product, position });
    void saveOnboardingProduct(product, store.getState().user?.id ?? '');
    return product === 'st' ? findStocks() : FIRST_SCREENS[product];
  });
};
