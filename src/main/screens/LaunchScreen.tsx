import { StatusBar, StyleSheet, View } from 'react-native';
import { LoadingAnimation } from '@/assets/animations/LoadingAnimation';
import { themeColors } from '@/core/theme';

/** Shown while the app starts, and while the routine after a sign-in runs; that leads on. */
export const LaunchScreen = () => (
  <View style={[styles.screen, { backgroundColor: themeColors.white }]}>
    <StatusBar barStyle="dark-content" />
    <LoadingAnimation />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
