import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { repeat } from '../reading';
import { useAppSelector } from '../state';
import { answerInTime, useLatest } from '../utils';

/** In ms. */
const PAUSE = 5000;

/**
 * Reads again every few seconds while a bank or a partner is at work, and the customer looks on. A `read` that answers a
 * promise is waited for: on a slow line each question would take the place of the one before.
 */
export const useWhile = (isUnderWay: boolean, read: () => unknown) => {
  const latest = useLatest(read);
  const isFocused = useIsFocused();
  // Behind the lock nobody looks on.
  const isLocked = useAppSelector(({ pinCode }) => pinCode.isLocked);
  const isNeeded = isUnderWay && isFocused && !isLocked;
  useEffect(() => (isNeeded ? repeat(() => latest.current(), PAUSE) : undefined), [isNeeded, latest]);
};

/**
 * Asks again for what a firm has not told yet, as long as the customer looks on. What hangs is not waited for, as the firm
 * may be back by now; a late answer still counts.
 */
export const useMissing = (isMissing: boolean, read: () => Promise<unknown>) =>
  useWhile(isMissing, () => answerInTime(read));
