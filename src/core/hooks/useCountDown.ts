import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatest } from '../utils';

const SECOND = 1000;

/** Counts seconds down from `start` to `end`. The time that the app spends in the background counts too. */
export const useCountDown = (start = 0, end = 0) => {
  const [countdown, setCountdown] = useState(start);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const clearCountdown = useCallback(() => clearInterval(timer.current), []);

  const countFrom = useCallback(
    (from: number) => {
      clearCountdown();
      setCountdown(from);
      if (from <= end) return;
      const startedAt = Date.now();
      timer.current = setInterval(() => {
        const left = Math.max(end, from - Math.floor((Date.now() - startedAt) / SECOND));
        setCountdown(left);
        if (left === end) clearCountdown();
      }, SECOND);
    },
    [clearCountdown, end],
  );

  const latest = useLatest(countdown);
  const startCountdown = useCallback(
    (from?: number) => countFrom(from || latest.current),
    [countFrom, latest],
  );
  const resetCountdown = useCallback(() => countFrom(start), [countFrom, start]);

  useEffect(() => clearCountdown, [clearCountdown]);

  return { countdown, startCountdown, resetCountdown, clearCountdown };
};
