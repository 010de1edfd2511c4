import { useCallback, useState } from 'react';
import { useVisits } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { FS_WITHDRAW_DEFAULT_MIN_AMOUNT, useGetFsWithdrawableAmount } from '@/core/savings';
import { showApiError } from '@/core/toast';
import { leastWithdrawal } from '@/core/utils';
import { amountAfterKey } from '@/libs/ui';
import { judgeWithdrawal, leavesTooLittle } from '../../logic/withdrawAmount';

/** What can be withdrawn; nothing until it has been read. */
const useWithdrawable = () => {
  const { getFsWithdrawableAmount, loading } = useGetFsWithdrawableAmount();
  const [withdrawable, setWithdrawable] = useState<number>();
  const read = useCallback(() => {
    void getFsWithdrawableAmount({
      onCompleted: ({ fs_withdrawable_amount: answer }) =>
        // Who has never saved there gets no amount.
        setWithdrawable((known) => answer?.amount ?? known ?? 0),
      onError: showApiError,
    });
  }, [getFsWithdrawableAmount]);
  useVisits(read);
  return { withdrawable, read, isLoading: loading };
};

export const useWithdrawAmount = () => {
  const { reason } = useRouteParams('FSWithdrawInputScreen');
  const balance = useWithdrawable();
  const { withdrawable } = balance;
  const [amount, setAmount] = useState(0);
  const error = withdrawable === undefined ? '' : judgeWithdrawal(amount, withdrawable);

  return {
    balance,
    least: leastWithdrawal(FS_WITHDRAW_DEFAULT_MIN_AMOUNT, withdrawable),
    amount,
    setAmount,
    pressKey: (key: string) => setAmount((typed) => amountAfterKey(typed, key)),
    error,
    canConfirm: withdrawable !== undefined && !error && amount > 0,
    /** The whole balance, when the amount would leave too little of it; a small one from the start. */
    suggestion: withdrawable && leavesTooLittle(amount, withdrawable) ? withdrawable : undefined,
    confirm: () => navigate('FSWithdrawConfirmScreen', { amount, reason }),
  };
};
