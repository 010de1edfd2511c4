import { navigate, navigationRef } from '@/core/navigation';
import { store } from '@/core/state';
import { clearPurchaseInfo } from '@/core/state/slices/gift';

/** Opens a gift's first step. Nothing is left of one that was given up; one that is being created keeps the way closed. */
export const beginGift = () => {
  navigate('GiftPickThemeScreen');
  if (navigationRef.getCurrentRoute()?.name === 'GiftPickThemeScreen') store.dispatch(clearPurchaseInfo());
};
