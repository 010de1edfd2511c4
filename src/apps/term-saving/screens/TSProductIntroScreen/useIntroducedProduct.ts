import { useEffect, useState } from 'react';
import { useCloseScreen, useRouteParams } from '@/core/navigation';
import { getProductNameToTracking, loadSavingProducts, type SavingProductInfo } from '@/core/savings';
import { store } from '@/core/state';
import { t } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { monthsOf } from '../../logic/formatting';

/** What an early withdrawal pays where the product does not say it. */
const DEFAULT_EARLY_RATE = 0.02;

/** What the introduction tells of a product. */
export const factsOf = (product?: SavingProductInfo) => {
  const early = (product?.prematureInterestRates ?? []).map(({ interestRate }) => interestRate ?? 0);
  return {
    interest: product?.matureInterestRate?.interestRate ?? 0,
    period: monthsOf(product?.duration),
    earlyInterest: early.at(-1) || DEFAULT_EARLY_RATE,
    comparedRates: early.toSorted((one, other) => one - other),
  };
};

const findListed = (productPid?: string) =>
  store.getState().ts.listProducts.find(({ pid }) => pid === productPid);

/** The product that the screen was opened with, or the one whose `pid` it was given. */
export const useIntroducedProduct = () => {
  const { product: given, productPid } = useRouteParams('TSProductIntroScreen');
  const logEvent = useLogEvent();
  const closeScreen = useCloseScreen();
  const [product, setProduct] = useState(() => {
    const listed = findListed(productPid);
    // Whether a special one is still open to the customer only the server knows.
    return given ?? (listed?.specialProduct ? undefined : listed);
  });

  useEffect(() => {
    if (product) return;
    // A link may open the screen before anything else has asked for the products.
    void loadSavingProducts().then(() => {
      const found = findListed(productPid);
      setProduct(found);
      if (found) return;
      // Whoever could not read the products has been told so.
      if (store.getState().ts.listProducts.length) showError(t('product_intro.product_not_found'));
      closeScreen();
    });
    // Only the opening of the screen looks for it.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  useEffect(() => {
    if (!product) return;
    const { duration, interestRate: interest } = product.matureInterestRate ?? {};
    logEvent('view_item', {
      product_id: product.pid,
      product_name: getProductNameToTracking({ duration, interest }),
      product_type: product.type ?? 'ts',
    });
  }, [product, logEvent]);
  return product;
};
