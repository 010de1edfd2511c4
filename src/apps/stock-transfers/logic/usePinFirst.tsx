import { useState } from 'react';
import { useAppSelector } from '@/core/state';
import { STRequirePincodeAlert } from '@/libs/ui';

/** The keypad's press ends before a window opens, in ms. */
const PRESS_ENDS = 400;

/** Whoever has no PIN is asked to create one in place of going on. */
export const usePinFirst = (goOn: () => void) => {
  const hasPin = useAppSelector(({ user }) => user?.has_pin_code);
  const [asksForPin, setAsksForPin] = useState(false);
  return {
    goOn: () => (hasPin ? goOn() : void setTimeout(() => setAsksForPin(true), PRESS_ENDS)),
    pinAlert: <STRequirePincodeAlert visible={asksForPin} onClose={() => setAsksForPin(false)} />,
  };
};
