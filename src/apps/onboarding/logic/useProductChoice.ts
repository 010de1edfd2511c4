import { isHomeProduct, saveOnboardingProduct } from '@/core/onboarding';
import { handleSelectProductOnBoard, OnboardingProductRecord } from '@/core/onboarding/select';
import { store } from '@/core/state';
import { useLogEvent, useLogUser } from '@/core/tracking';

/** Gives what takes the customer to the product that they have chosen. */
export const useProductChoice = (position: 'main_flow' | 'quick_suggestion_flow') => {
  const logEvent = useLogEvent();
  const logUser = useLogUser();
  return (product: string) => {
    const user_id = store.getState().user?.id ?? '';
    // Whoever has chosen is not asked again, and the home is about that product.
    if (isHomeProduct(product)) void saveOnboardingProduct(product, user_id);
    handleSelectProductOnBoard(OnboardingProductRecord[product]);
    logEvent('favorite_product', { product_type: product });
    logEvent('select_onboarding_product', { product_type: product, position });
    logUser({ user_id, favorite_product: product });
  };
};
