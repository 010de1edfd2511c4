import { useCallback } from 'react';
import { useVisits, useWhile } from '@/core/hooks';
import {
  useGetConfirmPayment,
  useGetWaitingPayment,
  useGetWaitingWithdrawTransactions,
} from '../api/waiting';

/**
 * What is not done yet; loaded each time the screen comes into sight, and again until nothing waits. `readMoved` reads what
 * changes with it.
 */
export const useWaitingTransactions = (readMoved?: () => unknown) => {
  const { getTransactionsWaitingPayment, data: payment, ...deposits } = useGetWaitingPayment();
  const { getTransactionsConfirmPayment, data: confirmation, ...declared } = useGetConfirmPayment();
  const {
    getWaitingWithdrawTransactions,
    data: withdrawal,
    ...withdrawals
  } = useGetWaitingWithdrawTransactions();
  const read = useCallback(
    () =>
      Promise.all([
        getTransactionsWaitingPayment(),
        getTransactionsConfirmPayment(),
        getWaitingWithdrawTransactions(),
      ]),
    [getTransactionsWaitingPayment, getTransactionsConfirmPayment, getWaitingWithdrawTransactions],
  );
  const reload = useCallback(() => void read(), [read]);
  useVisits(reload);
  const count = payment.length + confirmation.length + withdrawal.length;
  useWhile(count > 0, async () => {
    await read();
    // Only then, so that it knows of all that has just arrived.
    await readMoved?.();
  });
  return {
    payment,
    confirmation,
    withdrawal,
    /** Something may wait that is not listed. */
    isIncomplete: [deposits, declared, withdrawals].some(({ state }) => state === 'failed'),
    count,
    reload,
  };
};
