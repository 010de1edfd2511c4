import { useState } from 'react';
import { useTimeProgress } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { MAX_SAVING_INPUT } from '@/core/savings';
import { useAppDispatch } from '@/core/state';
import { updateAccountToWithdraw } from '@/core/state/slices/ts';
import { leastWithdrawal } from '@/core/utils';
import { useTSAccountDetail, type TSAccount } from '../../api/accounts';
import { judgeWithdrawal, MIN_SAVING_WITHDRAW } from '../../logic/withdrawAmount';

/** Yearly fractions and days of an account, as a withdrawal today counts them. */
const useTerms = (account?: TSAccount) => {
  const { startDate, maturityDate, currentInterestRatePid, product } = account ?? {};
  const { holdingDays } = useTimeProgress(startDate, maturityDate);
  const current = product?.prematureInterestRates?.find(({ pid }) => pid === currentInterestRatePid);
  return {
    holdingDays,
    currentRate: current?.interestRate ?? 0,
    matureRate: product?.matureInterestRate?.interestRate ?? 0,
    duration: product?.matureInterestRate?.duration ?? 0,
  };
};

export const useWithdrawInput = () => {
  const { id, reason } = useRouteParams('TSWithdrawInputScreen');
  const dispatch = useAppDispatch();
  const { data: account, loading, refetch } = useTSAccountDetail({ accountPid: id });
  const terms = useTerms(account);
  const [typed, setTyped] = useState<number>();

  const available = account?.availableBalance ?? 0;
  const least = leastWithdrawal(MIN_SAVING_WITHDRAW, available);
  const amount = typed ?? least;
  const error = judgeWithdrawal(amount, available);

  const confirm = () => {
    if (error || !account) return;
    dispatch(updateAccountToWithdraw({ amount, days: terms.holdingDays, account, reason: reason ?? null }));
    navigate('TSWithdrawConfirmationScreen');
  };

  return {
    ...terms,
    account,
    isLoading: loading,
    retry: () => void refetch(),
    available,
    least,
    amount,
    changeAmount: (next: number) => setTyped(Math.min(next, MAX_SAVING_INPUT)),
    isTouched: typed !== undefined,
    error,
    canConfirm: !error && !!account,
    confirm,
  };
};

export type WithdrawInput = ReturnType<typeof useWithdrawInput>;
