import { useEffect } from 'react';

const DELAY = 1000;

/** Loads what comes next once the screen has had the phone for itself. A failure is left to who really needs it. */
export const usePreload = (load: () => Promise<unknown>) => {
  useEffect(() => {
    const timer = setTimeout(() => load().catch(() => undefined), DELAY);
    return () => clearTimeout(timer);
  }, [load]);
};
