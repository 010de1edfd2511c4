import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SCREEN_WIDTH } from '@/libs/ui';
import type { WebViewProps } from '@/platform/web-view';

const STEP = { duration: 150 };

/** The bar's style, and the web view's reports that move it. */
export const useLoadingBar = () => {
  const progress = useSharedValue(0);
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    width: progress.get() * SCREEN_WIDTH,
  }));
  const reports = {
    onLoadStart: () => opacity.set(1),
    onLoadProgress: ({ nativeEvent }) => progress.set(withTiming(nativeEvent.progress, STEP)),
    onLoadEnd: () => {
      opacity.set(withTiming(0, STEP));
      progress.set(0);
    },
  } satisfies Partial<WebViewProps>;
  return { style, reports };
};
