import { leaveSteps, type StackRouteName } from '@/core/navigation';

export const WITHDRAW_STEPS: readonly StackRouteName[] = [
  'FSWithdrawReasonScreen',
  'FSWithdrawInputScreen',
  'FSWithdrawConfirmScreen',
  'FSWithdrawInputPinCodeScreen',
];

/** Back to where the withdrawal was begun. */
export const abandonWithdrawal = () => leaveSteps(WITHDRAW_STEPS);
