import { useState } from 'react';
import type { ApiError } from '@/core/graphql';
import { leaveSteps } from '@/core/navigation';
import { useReferralCode } from '@/core/referrals';

const UNNAMED = '----';

const messageOf = (error?: ApiError) => error?.graphQLErrors?.[0]?.message ?? 'common.something_went_wrong';

/** A typed code on its way: it is checked, then applied. */
export const useCodeEntry = () => {
  const { findReferrer, check, apply } = useReferralCode({ isFromLink: false });
  const [code, setCode] = useState('');
  const [phase, setPhase] = useState<'entering' | 'busy' | 'applied'>('entering');
  /** The key of the text that says what is wrong with the code. */
  const [error, setError] = useState('');
  const [referrerName, setReferrerName] = useState('');

  const type = (text: string) => {
    setError('');
    setCode(text);
  };

  const sendCode = async (): Promise<typeof phase> => {
    const verdict = await check(code);
    if (!verdict) return 'entering';
    if (!verdict.isValid) {
      setError(`referral_by_code.${verdict.reason}`);
      return 'entering';
    }
    const [referrer, result] = await Promise.all([findReferrer(code), apply(code)]);
    if (referrer) setReferrerName(referrer.name || UNNAMED);
    if (!result.isApplied) {
      setError(messageOf(result.error));
      return 'entering';
    }
    leaveSteps(['ReferralInputScreen']);
    return 'applied';
  };
  const submit = async () => {
    setError('');
    setPhase('busy');
    setPhase(await sendCode());
  };

  return {
    code,
    type,
    error,
    referrerName,
    isBusy: phase === 'busy',
    isApplied: phase === 'applied',
    submit,
    retry: () => type(''),
  };
};

export type CodeEntry = ReturnType<typeof useCodeEntry>;
