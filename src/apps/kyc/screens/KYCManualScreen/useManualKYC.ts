import { useState } from 'react';
import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { t } from '@/core/texts';
import { useSendForReview } from '../../api/record';
import { madeCorrections } from '../../logic/compareChange';
import { messageOf } from '../../logic/messageOf';
import { hasAllPictures } from '../../logic/reviewable';
import { splitName } from '../../logic/splitName';
import { showProblem, showRefusal } from '../../logic/showProblem';

type Mark = 'firstName' | 'lastName' | 'image';

/** The check as it will be put before a person. */
export const useManualKYC = (useAsTemplate?: boolean) => {
  const kyc = useAppSelector((state) => state.kyc);
  const [sendForReview] = useSendForReview();
  const [name, setName] = useState(() => splitName(madeCorrections(kyc)?.full_name ?? kyc.full_name));
  const [mark, setMark] = useState<Mark>();

  const findMissing = (): Mark | undefined => {
    if (!name.firstName.trim()) return 'firstName';
    if (!name.lastName.trim()) return 'lastName';
    return hasAllPictures(kyc) ? undefined : 'image';
  };

  const [send, isSending] = useSending(async () => {
    const missing = findMissing();
    setMark(missing);
    if (missing === 'image') showProblem(t('kyc.manual_kyc.missing_image'));
    if (missing) return;
    try {
      await sendForReview(name);
      return () => navigate('KYCResultScreen', { useAsTemplate, status: 'pending' });
    } catch (error) {
      showRefusal(messageOf(error));
    }
  });
  const changeName = (part: keyof typeof name) => (text: string) =>
    setName((now) => ({ ...now, [part]: text }));
  return { kyc, name, changeName, mark, isSending, send };
};
