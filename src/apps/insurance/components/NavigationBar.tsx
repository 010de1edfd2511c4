import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';
import { themeColors } from '@/core/theme';
import { BackButton, BANNER_HEIGHT, CLEAR, NavigationBar as Bar } from '@/libs/ui';
import { covered } from '@/platform/dialogs';

interface NavigationBarProps {
  onBack: () => void;
  /** How far the content has moved up. */
  scrollY: SharedValue<number>;
  title: string;
  /** Stands on both bars, in their colours. */
  right?: (color: string) => ReactNode;
}

const styles = StyleSheet.create({ over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } });

/**
 * The bar over a banner: white on the picture, and a solid one with the title once half of it has gone. That one lies on
 * top and is pressed all the time.
 */
export const NavigationBar = ({ onBack, scrollY, title, right }: NavigationBarProps) => {
  const solid = useSharedValue(0);
  useAnimatedReaction(
    () => scrollY.get() > BANNER_HEIGHT / 2,
    (isPast, wasPast) => {
      if (isPast !== wasPast) solid.set(withSpring(isPast ? 1 : 0));
    },
  );
  const onPicture = useAnimatedStyle(() => ({ opacity: 1 - solid.get() }));
  const onContent = useAnimatedStyle(() => ({ opacity: Math.max(CLEAR, solid.get()) }));
  return (
    <>
      <Animated.View {...covered(true)} style={[styles.over, onPicture]}>
        <Bar
          transparent
          color={themeColors.white}
          onBack={onBack}
          right={right?.(themeColors.white)}
          testIDScreen="banner"
        />
      </Animated.View>
      <Animated.View style={[styles.over, onContent]}>
        <Bar
          title={title}
          left={<BackButton testID="back-btn" onPress={onBack} />}
          right={right?.(themeColors.text100)}
          testIDScreen="back-btn"
        />
      </Animated.View>
    </>
  );
};
