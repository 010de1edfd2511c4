import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from '../utils';

/** Runs something once nothing has asked for it for a while, with what it was asked for last. */
export const useDebounced = <Given extends unknown[]>(run: (...given: Given) => void, pause: number) => {
  const latest = useLatest(run);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (...given: Given) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(...given), pause);
    },
    [latest, pause],
  );
};
