import { useState } from 'react';
import { sentOnce, useWMutation, type ApiError } from '@/core/graphql';
import { replaceSteps, useRouteParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { showApiError } from '@/core/toast';
import { usePinCheck } from '@/libs/ui';
import { CREATE_FS_WITHDRAWAL } from '../../api/withdrawals';
import { WITHDRAW_STEPS } from '../../logic/withdrawSteps';
import { updateLastTimeWithdraw } from '../../state';

/** Sends the withdrawal once its PIN is right: never a second time while nobody knows about the first. */
export const useSendWithdrawal = () => {
  const { amount, reason, receiveAmount } = useRouteParams('FSWithdrawInputPinCodeScreen');
  const dispatch = useAppDispatch();
  const [createWithdrawal] = useWMutation(CREATE_FS_WITHDRAWAL);
  const [isSending, setIsSending] = useState(false);
  const [isUnclear, setIsUnclear] = useState(false);

  const send = async (pin_code: string) => {
    try {
      const { data } = await createWithdrawal({
        variables: { amount, reason, pin_code },
        context: sentOnce(),
      });
      dispatch(updateLastTimeWithdraw(Date.now()));
      const [withdrawal] = data?.create_withdrawal ?? [];
      if (!withdrawal) return setIsUnclear(true);
      replaceSteps(WITHDRAW_STEPS, 'FSWithdrawSuccessScreen', {
        receiveAmount,
        createdAt: withdrawal.created_at ?? undefined,
        transactionId: withdrawal.transaction_id ?? undefined,
      });
    } catch (error) {
      if ((error as ApiError).graphQLErrors) {
        showApiError(error);
        check.clear();
      } else {
        dispatch(updateLastTimeWithdraw(Date.now()));
        setIsUnclear(true);
      }
    }
  };

  const check = usePinCheck({
    onCorrect: async (pin) => {
      setIsSending(true);
      await send(pin);
      setIsSending(false);
    },
  });
  return { check, isSending, isUnclear };
};
