import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { MAX_SAVING_INPUT } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { initUserInvestedStatus } from '@/core/user';
import { inDong } from '@/core/utils';
import { getSavingsProductAvailableBalance } from '../../api/product';
import { depositBounds, judgeDeposit } from '../../logic/depositAmount';
import { useKafiProduct } from '../../logic/useKafiProduct';

/** How money that waits at the partner becomes enough for a contract; nothing when it is. */
const useTopUp = (balance: number, least: number) => {
  const { t } = useTranslation();
  const account = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiAccount);
  const { virtual_account_number: number, virtual_account_bank_code: bank } = account ?? {};
  if (!balance || balance >= least || !number || !bank) return undefined;
  return t('sa_kafi_input.top_up', { least: inDong(least), missing: inDong(least - balance), number, bank });
};

export const useDepositInput = () => {
  const { productId, kafiAccountBalance = 0, fromScreen } = useRouteParams('SavingsKafiInputScreen');
  const logEvent = useLogEvent();
  const { product, promotion, state, retry } = useKafiProduct(productId);
  const { data: room } = useFocusedRead(() => getSavingsProductAvailableBalance(productId));
  useFocusedRead(initUserInvestedStatus);
  const [typed, setTyped] = useState(0);

  // Money that waits at the partner goes into one contract, all of it.
  const amount = kafiAccountBalance || typed;
  const bounds = depositBounds(product, room);
  const topUp = useTopUp(kafiAccountBalance, bounds.least);
  const error = product ? (topUp ?? judgeDeposit(amount, bounds)) : '';

  const confirm = () => {
    if (!product || error) return;
    logEvent('input_amount', {
      amount,
      product_id: product.id,
      product_name: product.name,
      product_type: 'kafi_wealth',
    });
    navigate('SavingsKafiConfirmPaymentScreen', {
      product,
      paymentAmount: amount,
      kafiAccountBalance,
      fromScreen,
    });
  };

  return {
    product,
    promotion,
    state,
    retry,
    amount,
    changeAmount: (value: number) => setTyped(Math.min(value, MAX_SAVING_INPUT)),
    isFixed: kafiAccountBalance > 0,
    bounds,
    error,
    canConfirm: !!product && !error,
    confirm,
  };
};

export type DepositInput = ReturnType<typeof useDepositInput>;
