/*
 * Keeps the state of the amount screen: which product is chosen, what amount is typed, and whether
 * the two go together. Bounds, error, rate and offer are worked out anew on each render from those
 * two, so they cannot fall out of step. Confirming writes the purchase to the store, logs it and
 * then opens the confirmation screen.
 */
import { useCallback, useState } from 'react';
import { useVisits } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import {
  getProductNameToTracking,
  useSavings,
  useSpecialOffer,
  type SavingProductInfo,
} from '@/core/savings';
import { useAppDispatch } from '@/core/state';
import { updatePurchaseInfo } from '@/core/state/slices/ts';
import { useLogEvent } from '@/core/tracking';
import { amountAfterKey } from '@/libs/ui';
import { boundsOf, judgeDeposit } from '../../logic/depositAmount';
import { useFindProduct } from '../../logic/products';

/** The product that the screen was opened for, until the customer chooses another; always as it stands now. */
const useChosenProduct = () => {
  const { productPid } = useRouteParams('TSSavingInputScreen');
  // Only the pid is kept, and the product is looked up on each render, so a reloaded list brings
  // its new rates along. The route's pid is just the starting value; a later change of the
  // parameter does not move the choice.
  const [chosenPid, setChosenPid] = useState(productPid);
  const find = useFindProduct();
  return {
    product: find(chosenPid),
    chooseProduct: useCallback(({ pid }: SavingProductInfo) => setChosenPid(pid), []),
  };
};

const useFreshProducts = () => {
  const { loadProductList, loading } = useSavings();
  useVisits(loadProductList);
  return { loadProducts: loadProductList, isLoadingProducts: loading };
};

export const useSavingInput = () => {
  const { quickFlow, source = 'saving_home', promotionFlow } = useRouteParams('TSSavingInputScreen');
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const { product, chooseProduct } = useChosenProduct();
  const products = useFreshProducts();
  const [amount, setAmount] = useState(0);
  const bounds = boundsOf(product);
  // An amount of 0 counts as not yet typed and gives no error; canConfirm rules it out separately.
  const error = product && amount ? judgeDeposit(amount, product) : '';
  // The hook runs for each product type, as hooks may not be called conditionally. The next line
  // keeps its result only for an fs product that is not special.
  const specialOffer = useSpecialOffer(amount);
  const fsOffer = product?.type === 'fs' && !product.specialProduct ? specialOffer : undefined;

  const confirm = () => {
    // Checks the lower bound again by itself, so nothing is stored or logged for an amount below
    // bounds.least.
    if (!product?.pid || error || amount < bounds.least) return;
    const { pid, code, type: productType = 'ts', matureInterestRate } = product;
    // Must come before navigate: the route carries neither amount nor pid, so the store is where
    // this purchase is handed on.
    dispatch(updatePurchaseInfo({ amount, productPid: pid, productType }));
    logEvent('input_amount', {
      amount,
      product_code: code,
      product_id: pid,
      product_name: getProductNameToTracking({
        duration: matureInterestRate?.duration,
        interest: matureInterestRate?.interestRate,
        product_type: productType,
      }),
      product_type: productType,
      source,
      type_input_amount: quickFlow ? 'quick_flow' : 'basic',
      partner: 'mavelo',
    });
    navigate('TSConfirmPurchaseScreen', { fsOffer, promotionFlow });
  };

  // The rate is taken from the offer first, then from the product, then 0. With an offer of 0.06
  // on a product that pays 0.05, the rate is 0.06.
  return {
    ...products,
    product,
    rate: fsOffer?.interest_rate ?? product?.matureInterestRate?.interestRate ?? 0,
    chooseProduct,
    amount,
    setAmount,
    // Works from the latest typed value and not the one of the last render, so two quick key
    // presses both count.
    pressKey: (key: string) => setAmount((typed) => amountAfterKey(typed, key)),
    bounds,
    error,
    canConfirm: !!product && !error && amount > 0,
    confirm,
  };
};
