import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useOnceRead } from '@/core/hooks';
import { useCloseScreen, useRouteParams } from '@/core/navigation';
import { getProductNameToTracking, loadSavingProducts, type SavingProductInfo } from '@/core/savings';
import { store } from '@/core/state';
import { t } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import type { ReadState } from '@/core/utils';
import { monthsOf } from '../../logic/formatting';
import { useFindProduct } from '../../logic/products';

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

/** The product that the screen was opened with, or the one whose `pid` it was given. */
export const useIntroducedProduct = () => {
  const { product: given, productPid } = useRouteParams('TSProductIntroScreen');
  const logEvent = useLogEvent();
  const closeScreen = useCloseScreen();
  const [state, setState] = useState<ReadState>('loading');
  const listed = useFindProduct()(productPid);
  // Whether a special one that a link names is still open to the customer only the server knows. The customer's own offer
  // for the term that it names may come later, and takes its place at once.
  const isNamed = listed?.pid === productPid;
  const product = given ?? (isNamed && listed?.specialProduct && state !== 'read' ? undefined : listed);

  // What is missing while the amount's screen is in front is told there.
  const isMissing = useIsFocused() && !product;
  useEffect(() => {
    // A link may open the screen before anything else has asked for the products; a term may be withdrawn later.
    if (!isMissing || state !== 'loading') return;
    void loadSavingProducts().then(() =>
      setState(store.getState().ts.listProducts.length ? 'read' : 'failed'),
    );
  }, [isMissing, state]);
  const retry = () => setState('loading');

  const isGone = isMissing && state === 'read';
  useEffect(() => {
    if (!isGone) return;
    showError(t('product_intro.product_not_found'));
    closeScreen();
  }, [isGone, closeScreen]);

  useOnceRead(product, ({ pid, type, matureInterestRate }) =>
    logEvent('view_item', {
      product_id: pid,
      product_name: getProductNameToTracking({
        duration: matureInterestRate?.duration,
        interest: matureInterestRate?.interestRate,
      }),
      product_type: type ?? 'ts',
    }),
  );
  return { product, isUnread: state === 'failed' && !product, retry };
};
