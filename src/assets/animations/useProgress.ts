import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

const smooth = Easing.inOut(Easing.quad);

/** Runs from 0 to 1 as soon as what it moves is shown; with `loop` again and again. */
export const useProgress = (duration: number, loop = false) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(progress, { toValue: 1, duration, easing: smooth, useNativeDriver: true });
    const animation = loop ? Animated.loop(run) : run;
    animation.start();
    return () => animation.stop();
  }, [duration, loop, progress]);
  return progress;
};
