import { navigate } from '../navigation';
import { store } from '../state';
import type { SavingProductInfo } from './product';
import { updateProductType, updateSADepositInfo } from '../state/slices/onboardingV2';

type Road = 'fs' | 'ts';

/**
 * Starts the purchase of a product at its amount. The road decides only which steps the screens show; whoever has chosen
 * among term products is on the "ts" road, whatever was chosen.
 */
export const buySavings = (
  productInfo: SavingProductInfo,
  road: Road = productInfo.type === 'fs' ? 'fs' : 'ts',
): void => {
  store.dispatch(updateProductType(road));
  // An amount that was typed for another product may be more than this one takes.
  store.dispatch(updateSADepositInfo({ productInfo, amount: 0 }));
  navigate('OnboardingSADepositScreen');
};

/** Where a promotion of the first investment is bought. */
export const buyPromotionProduct = (product: SavingProductInfo): void => {
  const { pid, type, tag } = product;
  if (type !== 'fs') navigate('TSSavingInputScreen', { productPid: pid });
  else if (tag === 'promotion_product') buySavings(product);
  else navigate('TSSavingInputScreen', { quickFlow: false, productPid: pid, source: 'invested_button' });
};
