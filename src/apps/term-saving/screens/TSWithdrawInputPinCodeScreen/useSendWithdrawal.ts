import { useState } from 'react';
import { sentOnce, useWMutation, type ApiError } from '@/core/graphql';
import { useDisclosure } from '@/core/hooks';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { WITHDRAW_DATA_CHANGED_ERROR_MESSAGE } from '@/core/savings';
import { useAppDispatch } from '@/core/state';
import { showApiError } from '@/core/toast';
import { usePinCheck } from '@/libs/ui';
import { CREATE_TS_WITHDRAWAL } from '../../api/withdrawals';
import { leaveToAccount, WITHDRAW_STEPS } from '../../logic/steps';
import { clearAccountToWithdraw } from '../../state';

/** One overlay has to be gone before the next one opens. */
const BETWEEN_OVERLAYS = 300;

/** Sends the withdrawal once its PIN is right: never a second time while nobody knows about the first. */
export const useSendWithdrawal = () => {
  const { withdrawData, account } = useRouteParams('TSWithdrawInputPinCodeScreen');
  const dispatch = useAppDispatch();
  const [createWithdrawal] = useWMutation(CREATE_TS_WITHDRAWAL);
  const [isSending, setIsSending] = useState(false);
  const [isUnclear, setIsUnclear] = useState(false);
  const changed = useDisclosure();

  const seeAccount = () => {
    dispatch(clearAccountToWithdraw());
    leaveToAccount(withdrawData.accountPid);
  };

  const takeError = (error: ApiError) => {
    if (!error.graphQLErrors) return setIsUnclear(true);
    if (error.graphQLErrors[0]?.key === WITHDRAW_DATA_CHANGED_ERROR_MESSAGE) {
      return void setTimeout(changed.onShow, BETWEEN_OVERLAYS);
    }
    showApiError(error);
    seeAccount();
  };

  const send = async (pinCode: string) => {
    try {
      const { data } = await createWithdrawal({
        variables: { input: { ...withdrawData, pinCode } },
        context: sentOnce(),
      });
      const withdrawal = data?.create_ts_withdrawal;
      if (!withdrawal) return setIsUnclear(true);
      replaceSteps(WITHDRAW_STEPS, 'TSWithdrawSuccessScreen', {
        createdAt: withdrawal.createdAt ?? undefined,
        receiveAmount: withdrawal.totalAmount ?? undefined,
        source: withdrawData.receiveMethod,
        transactionId: withdrawal.code ?? undefined,
        productName: account.product?.name ?? '',
      });
    } catch (error) {
      takeError(error as ApiError);
    }
  };

  const check = usePinCheck({
    onCorrect: async (pin) => {
      setIsSending(true);
      await send(pin);
      setIsSending(false);
    },
  });

  /** The confirmation asks for the new price. */
  const seeChange = () => {
    changed.onHide();
    goBack();
  };
  return { check, isSending, isUnclear, isChanged: changed.isVisible, seeChange, seeAccount };
};
