import { useIsFundPartnerSilent } from '@/core/funds';
import { useWhile } from '@/core/hooks';
import { readMissing, useTotalsState } from '@/core/portfolio';

/** While the customer looks on, what the totals lack is asked for again, and what may be offered. */
export const useMissingAmounts = () => {
  const { state, without } = useTotalsState();
  const isSilent = useIsFundPartnerSilent();
  useWhile(state === 'failed' || !!without || isSilent, readMissing);
};
