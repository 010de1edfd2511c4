import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatest } from '../utils';

/** In ms. */
const PAUSE = 5000;

/** Reads again every few seconds while a bank or a partner is at work, and the customer looks on. */
export const useWhile = (isUnderWay: boolean, read: () => void) => {
  const latest = useLatest(read);
  const isFocused = useIsFocused();
  const isNeeded = isUnderWay && isFocused;
  useEffect(() => {
    if (!isNeeded) return undefined;
    const timer = setInterval(() => latest.current(), PAUSE);
    return () => clearInterval(timer);
  }, [isNeeded, latest]);
};
