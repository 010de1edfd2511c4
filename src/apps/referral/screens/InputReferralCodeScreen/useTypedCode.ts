import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useLazyWQuery } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { GET_REFERRER_NAME, useReferralCode } from '@/core/referrals';
import { answerInTime, useLatest } from '@/core/utils';
import { takeNextStepWith } from '../../logic/firstRun';

/** In ms: so long the friend's name may take once the code is applied. The next screen does without it. */
const NAME_PATIENCE = 500;

/** A code that is checked whenever the customer has finished typing, and applied when they go on. */
export const useTypedCode = () => {
  const { check, apply } = useReferralCode({ isFromLink: false, location: 'profile', logsPress: true });
  const [findReferrer] = useLazyWQuery(GET_REFERRER_NAME, { onError: () => undefined });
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

  // Android's way back folds the keyboard, and leaves the focus in the field. Later screens have keyboards, too.
  const navigation = useNavigation();
  const checkOnce = useLatest(() => navigation.isFocused() && checked.current !== code && void validate());
  useEffect(() => {
    const event = Keyboard.addListener('keyboardDidHide', () => checkOnce.current());
    return () => event.remove();
  }, [checkOnce]);

  const [submit, isSending] = useSending(async () => {
    const asked = findReferrer({ variables: { input: { referral_code: code.trim() } } });
    const { isApplied, hasTrial = false } = await apply(code);
    const referrer = hasTrial ? await answerInTime(() => asked, NAME_PATIENCE) : undefined;
    const trial = {
      fromScreen: 'InputReferralCodeScreen',
      hasTrial,
      referrerName: referrer?.data?.get_referrer?.name ?? '',
    } as const;
    return isApplied && (() => takeNextStepWith(trial));
  });
  return { code, type, validate: () => void validate(), isValid, error, submit, isSending };
};
