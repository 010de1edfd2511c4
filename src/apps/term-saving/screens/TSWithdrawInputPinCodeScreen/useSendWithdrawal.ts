import { useState } from 'react';
import type { ApiError } from '@/core/graphql';
import { useDisclosure, usePlacing } from '@/core/hooks';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { WITHDRAW_DATA_CHANGED_ERROR_MESSAGE } from '@/core/savings';
import { useAppDispatch } from '@/core/state';
import { clearAccountToWithdraw } from '@/core/state/slices/ts';
import { showApiError } from '@/core/toast';
import { usePinCheck } from '@/libs/ui';
import { createWithdrawal } from '../../api/withdrawals';
import { leaveToAccount, WITHDRAW_STEPS } from '../../logic/steps';

/** One overlay has to be gone before the next one opens. */
const BETWEEN_OVERLAYS = 300;

/** Sends the withdrawal once its PIN is right: never a second time while nobody knows about the first. */
export const useSendWithdrawal = () => {
  const { withdrawData, account } = useRouteParams('TSWithdrawInputPinCodeScreen');
  const dispatch = useAppDispatch();
  const [isUnclear, setIsUnclear] = useState(false);
  const changed = useDisclosure();

  const seeAccount = () => {
    dispatch(clearAccountToWithdraw());
    leaveToAccount(withdrawData.accountPid);
  };

  const takeRefusal = (error: ApiError) => {
    if (error.graphQLErrors?.[0]?.key === WITHDRAW_DATA_CHANGED_ERROR_MESSAGE) {
      return void setTimeout(changed.onShow, BETWEEN_OVERLAYS);
    }
    showApiError(error);
    return seeAccount;
  };

  const [send, isSending] = usePlacing(async (pinCode: string) => {
    const { answer: withdrawal, refusal } = await createWithdrawal({ ...withdrawData, pinCode });
    if (refusal) return takeRefusal(refusal);
    if (!withdrawal) return setIsUnclear(true);
    return () =>
      replaceSteps(WITHDRAW_STEPS, 'TSWithdrawSuccessScreen', {
        createdAt: withdrawal.createdAt ?? undefined,
        receiveAmount: withdrawal.totalAmount ?? undefined,
        source: withdrawal.receiveMethod ?? withdrawData.receiveMethod,
        transactionId: withdrawal.code ?? undefined,
        productName: account.product?.name ?? '',
      });
  });
  const check = usePinCheck({ onCorrect: send });

  /** The confirmation asks for the new price. */
  const seeChange = () => {
    changed.onHide();
    goBack();
  };
  return { check, isSending, isUnclear, isChanged: changed.isVisible, seeChange, seeAccount };
};
