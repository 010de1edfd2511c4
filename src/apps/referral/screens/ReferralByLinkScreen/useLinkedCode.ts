import { useEffect, useState } from 'react';
import { useReferralCode } from '@/core/referrals';
import { store } from '@/core/state';
import { useLatest } from '@/core/utils';

interface Progress {
  name: string;
  isLoading: boolean;
  isApplied: boolean;
  hasTrial: boolean;
  /** The key of the text that says why the code can't be used. */
  error: string;
  /** The code was refused, or could not be applied. */
  hasFailed: boolean;
}

const START: Progress = {
  name: '',
  isLoading: true,
  isApplied: false,
  hasTrial: false,
  error: '',
  hasFailed: false,
};

/** Applies the code of a referral link. */
export const useLinkedCode = (refCode: string) => {
  const [progress, setProgress] = useState(START);
  const [round, setRound] = useState(0);
  const latest = useLatest(useReferralCode({ isFromLink: true }));

  useEffect(() => {
    let isCurrent = true;
    const tell = (news: Partial<Progress>) => {
      if (isCurrent) setProgress((before) => ({ ...before, ...news }));
    };
    const run = async () => {
      const { findReferrer, check, apply } = latest.current;
      const referrer = await findReferrer(refCode);
      if (!referrer) return tell({ hasFailed: true });
      tell({ name: referrer.name });
      const verdict = await check(refCode);
      if (!verdict?.isValid) {
        return tell({ hasFailed: true, error: verdict ? `input_referral_code.${verdict.reason}` : '' });
      }
      // Another link has been opened in the meantime: only its code counts. Whoever has gone on keeps theirs.
      if (store.getState().auth.refCode !== refCode) return undefined;
      const result = await apply(refCode);
      return tell(result.isApplied ? { isApplied: true, hasTrial: result.hasTrial } : { hasFailed: true });
    };
    void run().then(() => tell({ isLoading: false }));
    return () => {
      isCurrent = false;
    };
  }, [refCode, latest, round]);

  const retry = () => {
    setProgress(START);
    setRound(round + 1);
  };
  return { ...progress, retry };
};
