import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { themeColors } from '@/core/theme';

export interface AnimatedTextCursorProps {
  color?: string;
  width?: number;
  height?: number;
}

/** The blinking caret of amount inputs. */
export const AnimatedTextCursor = ({
  color = themeColors.primary100,
  width = 1,
  height = 24,
}: AnimatedTextCursorProps) => {
  const opacity = useSharedValue(1);
  useEffect(() => {
    const blink = withTiming(0, { duration: 500, easing: Easing.bezier(0.25, 0.1, 0.25, 1) });
    opacity.set(withRepeat(blink, -1, true));
    return () => cancelAnimation(opacity);
  }, [opacity]);
  const blinking = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[{ width, height, backgroundColor: color }, blinking]} />;
};
