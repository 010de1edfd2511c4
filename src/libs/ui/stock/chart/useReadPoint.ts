import { useState } from 'react';
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** What a chart's cursor tells: the point under it, -1 before the first one, and whether a finger holds it. */
export interface ReadPoint {
  point: SharedValue<number>;
  isActive: SharedValue<boolean>;
}

/** The index of the point that a finger reads, -1 while there is none. It only redraws whoever asks. */
export const useReadPoint = ({ point, isActive }: ReadPoint) => {
  const [index, setIndex] = useState(-1);
  useAnimatedReaction(
    () => (isActive.get() ? point.get() : -1),
    (now, before) => {
      if (now !== before) scheduleOnRN(setIndex, now);
    },
  );
  return index;
};
