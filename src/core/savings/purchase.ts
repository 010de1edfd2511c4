import { updateProductType, updateSADepositInfo, type SavingProductInfo } from '@/apps/savings/state';
import { navigate } from '../navigation';
import { store } from '../state';

/** Starts the purchase of a product at its amount. */
export const buySavings = (productInfo: SavingProductInfo): void => {
  store.dispatch(updateProductType(productInfo.type === 'fs' ? 'fs' : 'ts'));
  store.dispatch(updateSADepositInfo({ productInfo }));
  navigate('OnboardingSADepositScreen');
};
