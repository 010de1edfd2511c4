import { useState } from 'react';
import { useSending } from '@/core/hooks';
import { useReferralCode } from '@/core/referrals';
import { useLatest } from '@/core/utils';
import { takeNextStep } from '../../logic/firstRun';

/** A code that is checked whenever the customer has finished typing, and applied when they go on. */
export const useTypedCode = () => {
  const { check, apply } = useReferralCode({ isFromLink: false, location: 'profile', logsPress: true });
  const [code, setCode] = useState('');
  const [isValid, setIsValid] = useState(false);
  const [error, setError] = useState('');
  const latestCode = useLatest(code);

  const type = (text: string) => {
    setIsValid(false);
    setCode(text);
  };

  const validate = async () => {
    if (!code) return;
    const verdict = await check(code);
    // The answer is about what stood there when it was asked for.
    if (!verdict || latestCode.current !== code) return;
    setIsValid(verdict.isValid);
    setError(verdict.isValid ? '' : `input_referral_code.${verdict.reason}`);
  };

  const [submit, isSending] = useSending(async () => {
    const { isApplied } = await apply(code);
    return isApplied && takeNextStep;
  });
  return { code, type, validate: () => void validate(), isValid, error, submit, isSending };
};
