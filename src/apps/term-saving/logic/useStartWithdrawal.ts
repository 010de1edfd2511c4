import { useState } from 'react';
import { useLazyWQuery } from '@/core/graphql';
import { useDisclosure, useSending } from '@/core/hooks';
import { useMustRepeatKyc } from '@/core/kyc';
import { navigate } from '@/core/navigation';
import { useUserCanWithdraw } from '@/core/session';
import { useAppSelector } from '@/core/state';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { GET_TS_ACCOUNT_PENDING_WITHDRAW_STATUS } from '../api/accounts';

/** Starts the withdrawal from an account, or shows the notice that stands in its way. */
export const useStartWithdrawal = () => {
  const logEvent = useLogEvent();
  const mustRepeatKyc = useMustRepeatKyc();
  const hasPin = useAppSelector(({ user }) => !!user?.has_pin_code);
  const canWithdraw = useUserCanWithdraw();
  const [readStatus] = useLazyWQuery(GET_TS_ACCOUNT_PENDING_WITHDRAW_STATUS);
  const [checkedPid, setCheckedPid] = useState<string>();
  const kycUpdate = useDisclosure();
  const pending = useDisclosure();
  const pinAlert = useDisclosure();

  const [checkPendingBeforeWithdraw, isChecking] = useSending(async (pid: string) => {
    setCheckedPid(pid);
    const { data, error } = await readStatus({ variables: { input: { pid } } });
    if (error) return showFailure(error);
    if (data?.ts_account?.hasPendingWithdraw) return pending.onShow();
    return () => navigate('TSWithdrawReasonScreen', { id: pid });
  });

  const startWithdrawal = (pid?: string | null) => {
    if (isChecking) return;
    if (mustRepeatKyc) return kycUpdate.onShow();
    if (!pid) return;
    logEvent('start_withdraw', { account_id: pid, product_type: 'ts' });
    if (!hasPin) return pinAlert.onShow();
    if (canWithdraw) return void checkPendingBeforeWithdraw(pid);
    navigate('WithdrawConditionsScreen', { nextScreen: 'TSWithdrawInputScreen', otherParams: { id: pid } });
  };

  return {
    startWithdrawal,
    checkedPid: isChecking ? checkedPid : undefined,
    notices: { kycUpdate, pending, pinAlert },
  };
};
