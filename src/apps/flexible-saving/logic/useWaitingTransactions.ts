import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  useGetConfirmPayment,
  useGetWaitingPayment,
  useGetWaitingWithdrawTransactions,
} from '../api/waiting';

/** What is not done yet; loaded each time the screen comes into sight. */
export const useWaitingTransactions = () => {
  const { getTransactionsWaitingPayment, data: payment } = useGetWaitingPayment();
  const { getTransactionsConfirmPayment, data: confirmation } = useGetConfirmPayment();
  const { getWaitingWithdrawTransactions, data: withdrawal } = useGetWaitingWithdrawTransactions();
  const reload = useCallback(() => {
    void getTransactionsWaitingPayment();
    void getTransactionsConfirmPayment();
    void getWaitingWithdrawTransactions();
  }, [getTransactionsWaitingPayment, getTransactionsConfirmPayment, getWaitingWithdrawTransactions]);
  useFocusEffect(reload);
  return {
    payment,
    confirmation,
    withdrawal,
    count: payment.length + confirmation.length + withdrawal.length,
    reload,
  };
};
