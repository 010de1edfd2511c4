import { useEffect, useEffectEvent, useState } from 'react';
import { setTransactionCode } from '@/apps/account/state';
import { useAppDispatch } from '@/core/state';
import { useLogEvent } from '@/core/tracking';
import { faceProcessor } from '@/platform/face-processor';
import { useDocumentKinds, useTransactionCode, type DocumentKindRecord } from '../api/reader';

const SUCCESS = 200;

/** Opens a check with the reading service once, and hands over the kinds of document that it reads. */
export const useStartEKYC = (onKinds: (kinds: DocumentKindRecord[]) => void) => {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const getTransactionCode = useTransactionCode();
  const getKinds = useDocumentKinds();
  const [loading, setLoading] = useState(true);

  const open = async () => {
    // It gets ready while the customer reads the guide.
    void faceProcessor.initialProcessor();
    const transaction = await getTransactionCode();
    if (transaction?.status !== SUCCESS || !transaction.data) return;
    dispatch(setTransactionCode({ code: transaction.data }));
    const kinds = await getKinds(transaction.data);
    if (kinds?.status === SUCCESS) onKinds(kinds.data ?? []);
  };
  const start = useEffectEvent(() => {
    logEvent('start_ekyc');
    open()
      .catch(() => undefined)
      .finally(() => setLoading(false));
  });
  useEffect(() => start(), []);
  return loading;
};
