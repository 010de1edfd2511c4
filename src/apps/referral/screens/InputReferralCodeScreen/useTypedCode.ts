import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSending } from '@/core/hooks';
import { useReferralCode } from '@/core/referrals';
import { useLatest } from '@/core/utils';
import { takeNextStepWith } from '../../logic/firstRun';

/** A code that is checked whenever the customer has finished typing, and applied when they go on. */
export const useTypedCode = () => {
  const { check, apply, findReferrer } = useReferralCode({
    isFromLink: false,
    location: 'profile',
    logsPress: true,
  });
  const [code, setCode] = useState('');
  const [isValid, setIsValid] = useState(false);
  const [error, setError] = useState('');
  const latestCode = useLatest(code);
  /** What was looked at since it was typed. */
  const checked = useRef('');

  const type = (text: string) => {
    checked.current = '';
    setIsValid(false);
    setCode(text);
  };

  const validate = async () => {
    if (!code) return;
    checked.current = code;
    const verdict = await check(code);
    if (!verdict) checked.current = '';
    // The answer is about what stood there when it was asked for.
    if (!verdict || latestCode.current !== code) return;
    setIsValid(verdict.isValid);
    setError(verdict.isValid ? '' : `input_referral_code.${verdict.reason}`);
  };

  // Android's way back folds the keyboard, and leaves the focus in the field.
  const checkOnce = useLatest(() => checked.current !== code && void validate());
  useEffect(() => {
    const event = Keyboard.addListener('keyboardDidHide', () => checkOnce.current());
    return () => event.remove();
  }, [checkOnce]);

  const [submit, isSending] = useSending(async () => {
    const { isApplied, hasTrial = false } = await apply(code);
    const referrer = hasTrial ? await findReferrer(code) : undefined;
    const trial = {
      fromScreen: 'InputReferralCodeScreen',
      hasTrial,
      referrerName: referrer?.name ?? '',
    } as const;
    return isApplied && (() => takeNextStepWith(trial));
  });
  return { code, type, validate: () => void validate(), isValid, error, submit, isSending };
};
