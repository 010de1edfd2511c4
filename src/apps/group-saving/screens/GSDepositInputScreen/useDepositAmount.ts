import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useCloseScreen } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { updateGSDepositInformation } from '@/core/state/slices/gs';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { useRemainingAmount } from '../../api/money';
import { judgeAmount, suggestionsUpTo } from '../../logic/depositRules';

/** The amount that the customer types, judged by what the product still takes. */
export const useDepositAmount = () => {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const closeScreen = useCloseScreen();
  const info = useAppSelector(({ gs }) => gs.gsDepositInformation) ?? {};
  const { minDeposit: least = 0, maxDeposit: limit = 0, productPid = '' } = info;
  const [amount, setAmount] = useState(0);
  const readRemaining = useRemainingAmount();
  const { data: remaining, state } = useFocusedRead(async () => {
    if (!productPid) return limit;
    const { data, error } = await readRemaining({ variables: { productPid } });
    if (error && remaining === undefined) {
      showFailure(error);
      closeScreen();
    }
    return data && (data.gs_product_remaining?.externalRemainingAmount ?? 0);
  });
  const most = remaining ?? limit;
  const error = judgeAmount(amount, { least, most, limit });

  const confirm = () => {
    dispatch(updateGSDepositInformation({ amount }));
    logEvent('input_amount', {
      product_type: 'gs',
      product_id: productPid,
      product_name: '',
      amount,
      campaign_id: info.campaignPid ?? '',
      group_id: info.groupPid ?? '',
      group_name: info.groupName ?? '',
      partner: 'mavelo',
    });
    navigate('GSConfirmDepositScreen');
  };

  return {
    amount,
    setAmount,
    least,
    most,
    suggestions: suggestionsUpTo(most),
    error,
    canConfirm: amount > 0 && !error && state === 'read',
    confirm,
  };
};
