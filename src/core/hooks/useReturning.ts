import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLatest } from '../utils/useLatest';

/** Runs whenever the customer comes back to the screen; not when it opens. */
export const useReturning = (run: () => void) => {
  const latest = useLatest(run);
  const isOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isOpened.current) latest.current();
      isOpened.current = true;
    }, [latest]),
  );
};
