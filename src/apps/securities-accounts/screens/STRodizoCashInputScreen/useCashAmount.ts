import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { getRodizoWithdrawableBalance } from '../../api/money';
import { amountError } from '../../logic/amount';

interface Minimums {
  min_withdrawal_value: number;
  min_transfer_value: number;
}

export const useCashAmount = () => {
  const { subAccountNo, type } = useRouteParams('STRodizoCashInputScreen');
  const isWithdrawal = (type ?? 'external') === 'external';
  const { data: minimums } = useSubscriberDocument<Minimums>(DocumentPath.configs_stock_rodizo);
  const least = (isWithdrawal ? minimums.min_withdrawal_value : minimums.min_transfer_value) ?? 0;
  const { data: available, state, retry } = useFocusedRead(() => getRodizoWithdrawableBalance(subAccountNo));
  const [amount, setAmount] = useState(0);
  // Whoever comes back begins anew.
  useFocusEffect(useCallback(() => setAmount(0), []));
  return {
    isWithdrawal,
    available,
    state,
    retry,
    least,
    amount,
    setAmount,
    error: available && amountError(amount, { available, least, hasLimits: isWithdrawal }),
    confirm: () =>
      navigate(isWithdrawal ? 'STRodizoWithdrawConfirmScreen' : 'STRodizoInternalTransferConfirmScreen', {
        subAccountNo,
        amount,
      }),
  };
};
