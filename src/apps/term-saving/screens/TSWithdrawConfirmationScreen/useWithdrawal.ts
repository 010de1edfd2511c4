import { useState } from 'react';
import { Platform } from 'react-native';
import { useLazyWQuery } from '@/core/graphql';
import { useDisclosure, useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import type { SavingPaymentMethod } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { showApiError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import type { TSAccount } from '../../api/accounts';
import { PREVIEW_TS_WITHDRAWAL } from '../../api/withdrawals';

/** What the server would pay now: asked for on every visit, because a day changes it. */
const usePreview = (accountPid: string | null | undefined, withdrawalAmount: number) => {
  const [readPreview] = useLazyWQuery(PREVIEW_TS_WITHDRAWAL);
  const { data, state, retry } = useFocusedRead(async () => {
    if (!accountPid) return undefined;
    const answer = await readPreview({ variables: { input: { accountPid, withdrawalAmount } } });
    if (answer.error) showApiError(answer.error);
    return answer.data?.preview_ts_withdrawal;
  });
  return { preview: data, isReading: state === 'loading', read: () => void retry() };
};

export const useWithdrawal = () => {
  const { amount, reason, ...chosen } = useAppSelector(({ ts }) => ts.withdrawInfo);
  const account = chosen.account as TSAccount | null;
  const ipAddress = useAppSelector(({ user }) => user?.ip_address ?? '');
  const logEvent = useLogEvent();
  const pricing = usePreview(account?.pid, amount);
  const [receiveMethod, setReceiveMethod] = useState<SavingPaymentMethod>('bank_transfer');
  const question = useDisclosure();

  const accept = () => {
    question.onHide();
    logEvent('confirm_withdraw', {
      account_id: account?.pid,
      product_type: 'ts',
      withdrawn_amount: amount,
      ip_address: ipAddress,
    });
    const { interestRate, totalAmount } = pricing.preview ?? {};
    if (!account?.pid || typeof interestRate !== 'number' || typeof totalAmount !== 'number') return;
    const withdrawData = {
      accountPid: account.pid,
      platform: Platform.OS,
      receiveMethod,
      withdrawalAmount: amount,
      withdrawalReason: reason ?? undefined,
      interestRate,
      totalAmount,
    };
    navigate('TSWithdrawInputPinCodeScreen', { withdrawData, account });
  };

  return { ...pricing, account, amount, receiveMethod, setReceiveMethod, question, accept };
};
