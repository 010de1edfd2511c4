import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '@/core/state';
import { setTransactionCode } from '@/core/state/slices/kyc';
import { t } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { sharedAnswer, useLatest, type ReadState } from '@/core/utils';
import { faceProcessor } from '@/platform/face-processor';
import type { ServiceAnswer } from '../api/useLazyFetch';
import { useDocumentKinds, useTransactionCode, type DocumentKindRecord } from '../api/reader';

const SUCCESS = 200;

interface Opening {
  isOpen: boolean;
  /** Why the service refused, for the customer. Who got no answer at all has been told. */
  message?: string;
}

const refusal = (answer?: ServiceAnswer<unknown>): Opening => ({
  isOpen: false,
  message: answer && (answer.message || t('common.error')),
});

/**
 * Opens a check with the reading service, and hands over the kinds of document that it reads. `start` waits for
 * that, or opens it again when it has failed, and answers whether it is open: nothing can be read without it.
 */
export const useStartEKYC = (onKinds: (kinds: DocumentKindRecord[]) => void) => {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const getTransactionCode = useTransactionCode();
  const getKinds = useDocumentKinds();
  const [state, setState] = useState<ReadState>('loading');

  const open = useLatest(async () => {
    // It gets ready while the customer reads the guide.
    void faceProcessor.initialProcessor();
    const transaction = await getTransactionCode();
    if (transaction?.status !== SUCCESS || !transaction.data) return refusal(transaction);
    dispatch(setTransactionCode({ code: transaction.data }));
    const kinds = await getKinds(transaction.data);
    if (kinds?.status !== SUCCESS) return refusal(kinds);
    onKinds(kinds.data ?? []);
    return { isOpen: true };
  });
  const [settle] = useState(() =>
    sharedAnswer(async () => {
      const opening = await open.current().catch(() => refusal());
      setState(opening.isOpen ? 'read' : 'failed');
      return opening;
    }),
  );
  const start = () => {
    setState('loading');
    return settle();
  };

  const begin = useEffectEvent(() => {
    logEvent('start_ekyc');
    void settle();
  });
  useEffect(() => begin(), []);
  return { state, start };
};
