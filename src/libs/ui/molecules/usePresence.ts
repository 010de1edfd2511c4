import { useEffect, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface Options {
  duration: number;
  /** It starts at its place, without a way in. */
  startsInPlace?: boolean;
  onSettle?: (isShown: boolean) => void;
}

/** Something that moves in and out: `progress` runs to 1 and back to 0, and it stays drawn until its way out has ended. */
export const usePresence = (isShown: boolean, { duration, startsInPlace, onSettle }: Options) => {
  const [isDrawn, setIsDrawn] = useState(isShown);
  const [isMoving, setIsMoving] = useState(isShown && !startsInPlace);
  const progress = useSharedValue(isShown && startsInPlace ? 1 : 0);

  if (isShown && !isDrawn) {
    setIsDrawn(true);
    setIsMoving(true);
  }

  const settle = (shown: boolean) => {
    setIsMoving(false);
    setIsDrawn(shown);
    onSettle?.(shown);
  };

  useEffect(() => {
    if (progress.value === Number(isShown)) return;
    setIsMoving(true);
    progress.value = withTiming(Number(isShown), { duration }, (finished) => {
      'worklet';
      if (finished) scheduleOnRN(settle, isShown);
    });
    // Only a change of `isShown` starts a way in or out.
  }, [isShown]);

  return { isDrawn, isMoving, progress };
};
