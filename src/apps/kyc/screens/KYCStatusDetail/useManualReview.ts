import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { KYC_MANUAL_REVIEW_ERROR } from '@/core/constants';
import { useWMutation } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { setCompletedEKYC } from '@/core/state/slices/stock';
import { setStartFromScreen } from '@/core/state/slices/kyc';
import { t, tx } from '@/core/texts';
import { showFailure } from '@/core/toast';
import { useLatest } from '@/core/utils';
import { REQUEST_MANUAL_REVIEW, useRefreshKYCDetail } from '../../api/record';
import { showProblem } from '../../logic/showProblem';

const HERE = 'KYCStatusDetail';

const retakeDocument = () => {
  store.dispatch(setStartFromScreen(HERE));
  navigate('KYCGuide', { useAsTemplate: false });
  showProblem(t('stock.rodizo_open_account_message.kyc_document_invalid'));
};

const retakeSelfie = () => {
  store.dispatch(setStartFromScreen(HERE));
  navigate('KYCFaceIdGuide', { from: HERE, useAsTemplate: false });
  showProblem(t('stock.rodizo_open_account_message.kyc_selfie_center_must_be_valid'));
};

/** The second level of the check: a person looks at it when the customer asks for that. */
export const useManualReview = () => {
  const refresh = useRefreshKYCDetail();
  const [isSent, setIsSent] = useState(false);
  const [isUnread, setIsUnread] = useState(false);
  const isRefused = useRef(false);
  const [send] = useWMutation(REQUEST_MANUAL_REVIEW, { onError: showFailure });

  const read = async () => setIsUnread(!(await refresh()));

  const [request, loading] = useSending(async () => {
    const { kyc, errorCode, errorMessage } = (await send()).data?.request_manual_review ?? {};
    isRefused.current = !!errorCode;
    if (kyc?.manual_review === 'new') {
      setIsSent(true);
      await read();
    } else if (errorCode === KYC_MANUAL_REVIEW_ERROR.ID_ERROR) return retakeDocument;
    else if (errorCode === KYC_MANUAL_REVIEW_ERROR.SELFIE_ERROR) return retakeSelfie;
    else if (errorCode) showProblem(tx(errorMessage ?? 'common.error'));
  });

  // What the last request asked for has been done: it is sent again.
  const comeBack = useLatest(() => {
    void read();
    if (!store.getState().stock.completedEKYC) return;
    store.dispatch(setCompletedEKYC(false));
    if (isRefused.current) void request();
  });
  useFocusEffect(useCallback(() => comeBack.current(), [comeBack]));
  return { request, loading, isUnread, read, isSent, closeNotice: () => setIsSent(false) };
};
