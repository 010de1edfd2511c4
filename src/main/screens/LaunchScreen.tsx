import { useEffect, useState } from 'react';
import { Animated, Easing, StatusBar, StyleSheet, View } from 'react-native';
import { MaveloLogo } from '@/assets/icons/MaveloLogo';
import { themeColors } from '@/core/theme';

const SIZE = 300;
const RING = 132;

const useLoop = (duration: number) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [duration, progress]);
  return progress;
};

/** The logo, with a ring that grows from it and fades. */
const LaunchAnimation = () => {
  const progress = useLoop(1600);
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.7, 2] });
  const opacity = progress.interpolate({ inputRange: [0, 0.2, 1], outputRange: [0, 0.35, 0] });
  const breath = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.06, 1] });
  return (
    <View style={styles.animation}>
      <Animated.View
        style={[styles.ring, { borderColor: themeColors.primary100, opacity, transform: [{ scale }] }]}
      />
      <Animated.View style={{ transform: [{ scale: breath }] }}>
        <MaveloLogo width={88} height={88} />
      </Animated.View>
    </View>
  );
};

/** Shown while the app starts, and while the routine after a sign-in runs; that leads on. */
export const LaunchScreen = () => (
  <View style={[styles.screen, { backgroundColor: themeColors.white }]}>
    <StatusBar barStyle="dark-content" />
    <LaunchAnimation />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', width: RING, height: RING, borderRadius: RING / 2, borderWidth: 2 },
});
