import { useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** The document's way onto the screen. */
export const usePdfLoading = () => {
  const [stage, setStage] = useState<'loading' | 'shown' | 'failed'>('loading');
  const percentage = useSharedValue(0);
  const barStyle = useAnimatedStyle(() => ({ width: `${percentage.get()}%` }));
  return {
    stage,
    retry: () => {
      percentage.set(0);
      setStage('loading');
    },
    barStyle,
    reports: {
      onLoadProgress: (part: number) => percentage.set(withTiming(part * 100, { duration: 200 })),
      onLoadComplete: () => setStage('shown'),
      onError: () => setStage('failed'),
    },
  };
};
