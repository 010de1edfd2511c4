import { memo } from 'react';
import Animated from 'react-native-reanimated';
import { themeColors } from '@/core/theme';

export interface AnimatedTextCursorProps {
  color?: string;
  width?: number;
  height?: number;
}

/** Goes on by itself: no code of ours runs from frame to frame. */
const BLINK = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 500,
  animationTimingFunction: 'ease',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

/** The blinking caret of amount inputs. */
export const AnimatedTextCursor = memo(
  ({ color = themeColors.primary100, width = 1, height = 24 }: AnimatedTextCursorProps) => (
    <Animated.View style={[{ width, height, backgroundColor: color }, BLINK]} />
  ),
);
