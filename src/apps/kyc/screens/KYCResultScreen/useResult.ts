import { useEffect, useEffectEvent } from 'react';
import { setFailedEKYCTimes } from '@/apps/account/state';
import { useBackHandler } from '@/core/hooks';
import { goBack, navigate, popTo, type ParamsOf, type RouteName } from '@/core/navigation';
import { store, useAppDispatch } from '@/core/state';
import { tx } from '@/core/texts';
import { useGetKYCState, useSendForReview } from '../../api/record';
import { leaveKYC } from '../../logic/leaveKYC';
import { messageOf } from '../../logic/messageOf';
import { showProblem } from '../../logic/showProblem';

/** After so many failures a person looks at the check. */
const FAILURES_TO_REVIEW = 2;

/** Counts the failures of this run; the second one goes to review by itself. */
const useFailures = (status: string) => {
  const dispatch = useAppDispatch();
  const [sendForReview, { loading }] = useSendForReview();

  const review = async () => {
    try {
      if (await sendForReview()) navigate('KYCResultScreen', { status: 'pending' });
    } catch (error) {
      showProblem(tx(messageOf(error)));
    }
  };
  const count = useEffectEvent(() => {
    const times = store.getState().kyc.failedEKYCTimes + 1;
    const isEnough = times >= FAILURES_TO_REVIEW;
    dispatch(setFailedEKYCTimes(isEnough ? 0 : times));
    if (isEnough) void review();
  });
  useEffect(() => {
    if (status === 'failed') count();
  }, [status]);
  return loading;
};

/** How the check ended, and the way on from there. */
export const useResult = ({ status }: ParamsOf<'KYCResultScreen'>) => {
  const refresh = useGetKYCState();
  const isSending = useFailures(status);

  const goOn = () => {
    if (status === 'failed') return goBack();
    void refresh();
    leaveKYC(status);
  };
  const close = () => {
    popTo((store.getState().kyc.startFromScreen as RouteName | undefined) ?? 'HomeTabBar');
    void refresh();
  };
  useBackHandler(() => {
    goOn();
    return true;
  });
  return { isSending, goOn, close };
};
