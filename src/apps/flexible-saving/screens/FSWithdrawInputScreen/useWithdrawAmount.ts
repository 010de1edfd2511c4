import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { useGetFsWithdrawableAmount } from '@/core/savings';
import { showApiError } from '@/core/toast';
import { amountAfterKey } from '@/libs/ui';
import { judgeWithdrawal, leavesTooLittle } from '../../logic/withdrawAmount';

export const useWithdrawAmount = () => {
  const { reason } = useRouteParams('FSWithdrawInputScreen');
  const { getFsWithdrawableAmount, loading } = useGetFsWithdrawableAmount();
  const [withdrawable, setWithdrawable] = useState(0);
  const [amount, setAmount] = useState(0);

  useFocusEffect(
    useCallback(() => {
      void getFsWithdrawableAmount({
        onCompleted: ({ fs_withdrawable_amount: answer }) =>
          setWithdrawable((known) => answer?.amount ?? known),
        onError: showApiError,
      });
    }, [getFsWithdrawableAmount]),
  );

  return {
    amount,
    setAmount,
    pressKey: (key: string) => setAmount((typed) => amountAfterKey(typed, key)),
    withdrawable,
    isLoading: loading,
    error: judgeWithdrawal(amount, withdrawable),
    /** Then the whole balance is offered. */
    leavesTooLittle: leavesTooLittle(amount, withdrawable),
    confirm: () => navigate('FSWithdrawConfirmScreen', { amount, reason }),
  };
};
