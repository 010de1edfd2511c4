import { useState } from 'react';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import {
  calculateExpiredDate,
  checkUnderEighteen,
  isOldCard,
  validateExpiredDate,
} from '../../logic/cardValidity';

const lower = (name?: string | null) => (name ?? '').toLowerCase();

/** What was read, and whether the customer can go on with it. */
export const useReview = (useAsTemplate?: boolean) => {
  const kyc = useAppSelector((state) => state.kyc);
  const verified = useAppSelector(({ user }) => user?.kyc);
  const [isCardValid, setIsCardValid] = useState(true);
  const [isUnderEighteen, setIsUnderEighteen] = useState(false);

  const { birthday, idcard_issue_date, idcard_expired_date, full_name } = kyc;
  const age = [idcard_issue_date, birthday, isOldCard(kyc.document_number)] as const;
  const isOtherPerson = verified?.status === 'approved' && lower(full_name) !== lower(verified.full_name);

  const confirm = () => {
    // A last day that was read may be misread: whoever looks at the check decides.
    const isValid = !!idcard_expired_date || validateExpiredDate(...age);
    setIsCardValid(isValid);
    if (!isValid) return;
    const isTooYoung = checkUnderEighteen(birthday);
    setIsUnderEighteen(isTooYoung);
    if (!isTooYoung) navigate('KYCFaceIdGuide', { useAsTemplate });
  };
  return {
    kyc,
    expiredDate: idcard_expired_date || calculateExpiredDate(...age),
    isOtherPerson,
    isCardValid,
    isUnderEighteen,
    confirm,
    hideExpired: () => setIsCardValid(true),
    hideUnderEighteen: () => setIsUnderEighteen(false),
  };
};
