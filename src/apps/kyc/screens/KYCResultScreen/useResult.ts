import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useBackHandler, useSending } from '@/core/hooks';
import { partnerStepOf } from '@/core/kyc';
import { goBack, navigate, type ParamsOf } from '@/core/navigation';
import { getKYCState } from '@/core/session';
import { store, useAppDispatch } from '@/core/state';
import { setFailedEKYCTimes } from '@/core/state/slices/kyc';
import { useSendForReview } from '../../api/record';
import { backToStart, leaveKYC } from '../../logic/leaveKYC';
import { messageOf } from '../../logic/messageOf';
import { showRefusal } from '../../logic/showProblem';

/** After so many failures a person looks at the check. */
const FAILURES_TO_REVIEW = 2;

type Params = ParamsOf<'KYCResultScreen'>;

/** Counts the failures of this run; the second one goes to review by itself. */
const useFailures = ({ status, isSelfieOnly }: Params) => {
  const dispatch = useAppDispatch();
  const [sendForReview] = useSendForReview();

  const [review, isSending] = useSending(async () => {
    try {
      await sendForReview();
      return () => navigate('KYCResultScreen', { status: 'pending' });
    } catch (error) {
      showRefusal(messageOf(error));
    }
  });
  const count = useEffectEvent(() => {
    const times = store.getState().kyc.failedEKYCTimes + 1;
    const isEnough = times >= FAILURES_TO_REVIEW;
    dispatch(setFailedEKYCTimes(isEnough ? 0 : times));
    if (isEnough) void review();
  });
  useEffect(() => {
    if (status === 'failed' && !isSelfieOnly) count();
  }, [status, isSelfieOnly]);
  return isSending;
};

/** How a partner's account opening goes on; a check that waits for its review does not finish the step. */
const finishedStepOf = ({ partnerIntegrationStep, status }: Params) =>
  status === 'success' ? partnerStepOf(partnerIntegrationStep, 'EKYC') : undefined;

/** How the check ended, and the way on from there. */
export const useResult = (params: Params) => {
  const { status } = params;
  const isFocused = useIsFocused();
  const isSending = useFailures(params);
  const finishStep = finishedStepOf(params);
  const [finish, isFinishing] = useSending(async () => finishStep?.());

  const goOn = () => {
    if (status === 'failed') return goBack();
    void getKYCState();
    if (finishStep) void finish();
    else leaveKYC(status);
  };
  const close = () => {
    backToStart();
    void getKYCState();
  };
  useBackHandler(() => {
    if (isFocused) goOn();
    return isFocused;
  });
  return { isSending, isFinishing, goOn, close };
};
