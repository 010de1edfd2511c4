import { useEffect } from 'react';

const DELAY = 1000;

/**
 * Loads what comes next, if anything, once the screen has had the phone for itself. A failure is left to whoever really
 * needs it.
 */
export const usePreload = (load?: () => Promise<unknown>, delay = DELAY) => {
  useEffect(() => {
    if (!load) return undefined;
    const timer = setTimeout(() => load().catch(() => undefined), delay);
    return () => clearTimeout(timer);
  }, [load, delay]);
};
