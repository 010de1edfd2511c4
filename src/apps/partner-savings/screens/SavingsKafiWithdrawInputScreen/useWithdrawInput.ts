import { useState } from 'react';
import { useDisclosure, useSending } from '@/core/hooks';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { MAX_SAVING_INPUT } from '@/core/savings';
import { t } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { inDong, leastWithdrawal, wholeOnly } from '@/core/utils';
import { getSavingsContractWithdrawInfo } from '../../api/withdrawals';

export const MIN_WITHDRAW_SAVING_KAFI_DEFAULT = 50_000;

/** Why the amount can't be taken out; "" when it can. */
const checkValidAmount = (amount: number, available: number): string => {
  const least = MIN_WITHDRAW_SAVING_KAFI_DEFAULT;
  if (amount < leastWithdrawal(least, available))
    return wholeOnly(least, available) ?? t('sa_kafi_input.required_min_amount', { amount: inDong(least) });
  return amount > available ? t('sa_kafi_input.error_max_amount') : '';
};

export const useWithdrawInput = () => {
  const { contract } = useRouteParams('SavingsKafiWithdrawInputScreen');
  const { id: contractId, product } = contract;
  const available = contract.available_amount ?? 0;
  const logEvent = useLogEvent();
  const [amount, setAmount] = useState(0);
  const fullAmount = useDisclosure();
  const systemError = useDisclosure();
  const error = checkValidAmount(amount, available);

  const [onConfirmAmount, isAsking] = useSending(async () => {
    // To take everything ends the contract.
    if (amount === available) return fullAmount.onShow();
    logEvent('input_amount', {
      amount,
      product_id: product?.id,
      product_name: product?.name,
      product_type: 'kafi_wealth',
    });
    const figures = await getSavingsContractWithdrawInfo(contractId, amount);
    if (figures)
      return () =>
        navigate('SavingsKafiWithdrawConfirmScreen', { contractId, amount: figures.amount ?? amount });
    systemError.onShow();
  });

  return {
    contract,
    available,
    least: leastWithdrawal(MIN_WITHDRAW_SAVING_KAFI_DEFAULT, available),
    amount,
    changeAmount: (value: number) => setAmount(Math.min(value, MAX_SAVING_INPUT)),
    error,
    confirm: () => void onConfirmAmount(),
    isAsking,
    fullAmount,
    systemError: {
      isVisible: systemError.isVisible,
      leave: () => {
        systemError.onHide();
        goBack();
      },
    },
    handleGoToSettleConfirmFlow: () => {
      fullAmount.onHide();
      navigate('SavingsKafiSettleConfirmationScreen', { contractId });
    },
  };
};
