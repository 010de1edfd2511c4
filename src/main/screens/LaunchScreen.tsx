import { StatusBar } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LoadingAnimation } from '@/libs/ui';
import { themeColors } from '@/core/theme';

export const LaunchAnimation = () => (
  <SafeAreaView
    style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: themeColors.white }}
  >
    <StatusBar barStyle="dark-content" />
    <LoadingAnimation size={300} />
  </SafeAreaView>
);

/** Shown while the routine after a sign-in runs; that routine leads on. */
export const LaunchScreen = () => <LaunchAnimation />;
