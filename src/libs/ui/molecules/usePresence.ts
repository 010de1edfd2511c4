import { useEffect, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/core/utils/useLatest';

interface Options {
  /** Of the way in and of the way out, in ms. */
  duration: number;
  /** What is shown from the start stands there at once. */
  startsInPlace?: boolean;
  onSettle?: (isShown: boolean) => void;
}

/** For what moves in and out: `progress` runs to 1 and back to 0, and it is drawn until its way out has ended. */
export const usePresence = (isShown: boolean, { duration, startsInPlace, onSettle }: Options) => {
  const [place, setPlace] = useState(isShown ? (startsInPlace ? 'in' : 'moving') : 'out');
  const [wasShown, setWasShown] = useState(isShown);
  const progress = useSharedValue(place === 'in' ? 1 : 0);

  if (isShown !== wasShown) {
    setWasShown(isShown);
    setPlace('moving');
  }

  const settle = useLatest((end: boolean) => {
    if (end !== isShown) return;
    setPlace(end ? 'in' : 'out');
    onSettle?.(end);
  });

  useEffect(() => {
    if (place !== 'moving') return;
    const arrive = () => settle.current(isShown);
    progress.set(
      withTiming(Number(isShown), { duration }, (finished) => {
        'worklet';
        if (finished) scheduleOnRN(arrive);
      }),
    );
  }, [place, isShown, duration, progress, settle]);

  return { isDrawn: place !== 'out', isMoving: place === 'moving', progress };
};
