import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { themeColors } from '@/core/theme';
import { Box } from '@/libs/ui';

const easing = Easing.bezier(0.25, 0.1, 0.25, 1);

/** Fills once in `time` ms, quickly at first. */
export const LoadingBar = ({ time }: { time: number }) => {
  const part = useSharedValue(0);
  useEffect(() => {
    part.value = withSequence(
      withTiming(1 / 3, { duration: time / 6, easing }),
      withTiming(2 / 3, { duration: time / 6, easing }),
      withTiming(1, { duration: (2 * time) / 3, easing }),
    );
  }, [part, time]);
  const filled = useAnimatedStyle(() => ({ width: `${part.value * 100}%` }));
  return (
    <Box width="80%" height={10} borderRadius={5} overflow="hidden" backgroundColor={themeColors.mono10}>
      <Animated.View
        style={[{ height: '100%', borderRadius: 5, backgroundColor: themeColors.primary100 }, filled]}
      />
    </Box>
  );
};
