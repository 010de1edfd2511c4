import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Whole seconds that run down to 0, one count-down at a time. They follow the clock, so the time that the customer
 * spends in another app, looking for the message, counts too.
 */
export const useCountdownSeconds = (duration: number) => {
  const [seconds, setSeconds] = useState(duration);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const stop = useCallback(() => clearInterval(timer.current), []);

  const restart = useCallback(() => {
    stop();
    const end = Date.now() + duration * 1000;
    setSeconds(duration);
    timer.current = setInterval(() => {
      const left = Math.max(0, Math.round((end - Date.now()) / 1000));
      if (!left) stop();
      setSeconds(left);
    }, 1000);
  }, [duration, stop]);

  const end = useCallback(() => {
    stop();
    setSeconds(0);
  }, [stop]);

  useEffect(() => stop, [stop]);

  return { seconds, restart, end };
};
