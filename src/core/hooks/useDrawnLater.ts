import { useEffect, useState } from 'react';
import { afterFrame } from '@/platform/frame';

/**
 * A value for what may follow the frame: it changes once that is drawn, so that what a finger has typed doesn't wait for
 * all that hangs on it.
 */
export const useDrawnLater = <Value>(value: Value) => {
  const [drawn, setDrawn] = useState(value);
  useEffect(() => {
    let isNewest = true;
    void afterFrame().then(() => isNewest && setDrawn(value));
    return () => {
      isNewest = false;
    };
  }, [value]);
  return drawn;
};
