import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { themeColors } from '@/core/theme';

const STEP = 160;

const Dot = ({ delay, color }: { delay: number; color: string }) => {
  const lift = useSharedValue(0);
  useEffect(() => {
    const hop = withSequence(
      withTiming(1, { duration: 2 * STEP }),
      withTiming(0, { duration: 2 * STEP }),
      withTiming(0, { duration: 2 * STEP }),
    );
    lift.value = withDelay(delay, withRepeat(hop, -1));
  }, [delay, lift]);
  const motion = useAnimatedStyle(() => ({
    opacity: 0.4 + 0.6 * lift.value,
    transform: [{ translateY: -12 * lift.value }],
  }));
  return <Animated.View style={[styles.dot, { backgroundColor: color }, motion]} />;
};

/** Three dots that hop one after the other. */
export const LoadingDots = ({ color = themeColors.primary100, ...props }: ViewProps & { color?: string }) => (
  <View {...props} style={styles.row}>
    <Dot delay={0} color={color} />
    <Dot delay={STEP} color={color} />
    <Dot delay={2 * STEP} color={color} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    width: 50,
    height: 22,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
