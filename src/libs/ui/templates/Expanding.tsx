import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Box } from '../atoms/Box';
import { usePresence } from '../molecules/usePresence';

export interface ExpandingProps {
  isOpen: boolean;
  /** In ms. */
  duration?: number;
  children: ReactNode;
}

/** Grows to its content's height and back. */
export const Expanding = ({ isOpen, duration = 300, children }: ExpandingProps) => {
  const { isDrawn, progress } = usePresence(isOpen, { duration, startsInPlace: true });
  const height = useSharedValue(0);
  const motion = useAnimatedStyle(() => ({ height: height.value * progress.value }));
  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.window, motion]}>
      <Box
        position="absolute"
        width="100%"
        onLayout={({ nativeEvent }) => {
          height.value = nativeEvent.layout.height;
        }}
      >
        {children}
      </Box>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ window: { overflow: 'hidden' } });
