import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from '../utils';

/** In ms. */
const LONG_ENOUGH = 3000;

/**
 * Tells that something has been seen: all that `sight` names was true for long enough, without a change. The result takes
 * what changes. It draws nothing, as it changes in the middle of a scroll.
 */
export const useImpression = <Sight extends object>(sight: Sight, tell: (sight: Sight) => void) => {
  const latest = useLatest(tell);
  const current = useRef(sight);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (change: Partial<Sight>) => {
      const seen = Object.assign(current.current, change);
      clearTimeout(timer.current);
      if (Object.values(seen).every(Boolean))
        timer.current = setTimeout(() => latest.current(seen), LONG_ENOUGH);
    },
    [latest],
  );
};
