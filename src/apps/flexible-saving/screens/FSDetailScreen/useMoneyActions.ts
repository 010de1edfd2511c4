import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useDisclosure } from '@/core/hooks';
import { useMustRepeatKyc } from '@/core/kyc';
import { navigate } from '@/core/navigation';
import { FS_DEPOSIT_DEFAULT_MIN_AMOUNT } from '@/core/savings';
import { useUserCanWithdraw } from '@/core/session';
import { store, useAppSelector } from '@/core/state';
import { useIsFSMaintaining } from '@/core/system';
import { useLogEvent } from '@/core/tracking';

/** Seconds between two withdrawals, unless the configuration says otherwise. */
const DEFAULT_GAP = 10;

const useIsTooSoon = () => {
  const { data } = useSubscriberDocument<{ fs_withdrawal_time_gap: number }>(DocumentPath.configs_saving);
  const gap = data.fs_withdrawal_time_gap ?? DEFAULT_GAP;
  // The phone's clock may have been set back since.
  return () => Math.abs(Date.now() - store.getState().fs.lastTimeWithdraw) / 1000 < gap;
};

/** Starts deposits and withdrawals, or shows the notice that stands in their way. */
export const useMoneyActions = () => {
  const logEvent = useLogEvent();
  const ip_address = useAppSelector(({ user }) => user?.ip_address ?? '');
  const hasPin = useAppSelector(({ user }) => !!user?.has_pin_code);
  const mustRepeatKyc = useMustRepeatKyc();
  const isMaintaining = useIsFSMaintaining();
  const room = useAppSelector(({ fs }) => fs.fsRemainingAmount);
  const canWithdraw = useUserCanWithdraw();
  const isTooSoon = useIsTooSoon();
  const maintenance = useDisclosure();
  const slowDown = useDisclosure();
  const pinAlert = useDisclosure();
  const kycUpdate = useDisclosure();

  const withdraw = () => {
    logEvent('fs_withdraw', { ip_address });
    if (mustRepeatKyc) kycUpdate.onShow();
    else if (isMaintaining) maintenance.onShow();
    else if (canWithdraw && isTooSoon()) slowDown.onShow();
    else if (canWithdraw) navigate('FSWithdrawReasonScreen');
    else if (hasPin) navigate('WithdrawConditionsScreen', { nextScreen: 'FSWithdrawReasonScreen' });
    else pinAlert.onShow();
  };

  const deposit = () => {
    logEvent('fs_deposit', { ip_address });
    if (mustRepeatKyc) kycUpdate.onShow();
    else navigate('FSDepositInputScreen');
  };

  return {
    withdraw,
    deposit,
    // Without a limit nobody knows whether there is room: the amount's screen asks again.
    canDeposit: !room.limit_savings_amount || room.remaining_amount >= FS_DEPOSIT_DEFAULT_MIN_AMOUNT,
    /** In dong; 0 while it isn't known. */
    limit: room.limit_savings_amount,
    notices: { maintenance, slowDown, pinAlert, kycUpdate },
  };
};
