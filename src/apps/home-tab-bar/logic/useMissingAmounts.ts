import { useWhile } from '@/core/hooks';
import { readMissing, useTotalsState } from '@/core/portfolio';

/** While the customer looks on, what the totals lack is asked for again. */
export const useMissingAmounts = () => {
  const { state, without } = useTotalsState();
  useWhile(state === 'failed' || !!without, readMissing);
};
