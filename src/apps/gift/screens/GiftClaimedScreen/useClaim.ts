import { useEffect, useState } from 'react';
import type { ApiError } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { showFailure } from '@/core/toast';
import { useLatest } from '@/core/utils';
import { claimGifts, type ClaimedGift } from '../../api/receiving';

type Claim =
  | { state: 'claiming' | 'refused' | 'unclear'; gifts?: undefined }
  | { state: 'claimed'; gifts: ClaimedGift[] };

/** Claims everything that waits for the customer, once when the screen opens and again only by a press. */
export const useClaim = () => {
  const [claim, setClaim] = useState<Claim>({ state: 'claiming' });
  const [send] = useSending(async () => {
    setClaim({ state: 'claiming' });
    const { answer, refusal } = await claimGifts();
    if (answer) return setClaim({ state: 'claimed', gifts: answer });
    if (refusal) showFailure(refusal as ApiError);
    setClaim({ state: refusal ? 'refused' : 'unclear' });
  });
  const latest = useLatest(send);
  useEffect(() => void latest.current(), [latest]);
  return { ...claim, retry: () => void send() };
};
