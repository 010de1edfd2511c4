import { HIDDEN, useHideBalance } from '@/core/hooks';
import { asDong } from './figures';

/** Writes what the customer holds, unless amounts are hidden. */
export const useDong = (hidden = HIDDEN) => {
  const { isHidden } = useHideBalance();
  return (amount?: number | null) => (isHidden ? hidden : asDong(amount));
};
