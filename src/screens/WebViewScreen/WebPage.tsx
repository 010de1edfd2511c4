import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { colorSet } from '@/core/theme';
import { appendParamToUrl, generateTestProps, inOurForm } from '@/core/utils';
import { Box } from '@/libs/ui';
import { WebView, type WebViewProps } from '@/platform/web-view';
import { isWebPage } from './isWebPage';
import { useLoadingBar } from './useLoadingBar';

export interface WebPageProps extends Partial<WebViewProps> {
  url?: string;
  hideProgressBar?: boolean;
  testIDScreen: string;
}

/** A web page inside a screen; it learns that it stands in the app. */
export const WebPage = ({ url = '', hideProgressBar, testIDScreen: id, ...options }: WebPageProps) => {
  const bar = useLoadingBar();
  return (
    <Box {...generateTestProps(`${id}.screen_content.box`)} flex={1}>
      {!hideProgressBar && (
        <Animated.View
          {...generateTestProps(`${id}.progress_bar.animated_view`)}
          style={[styles.bar, { backgroundColor: colorSet.opulentBlue100 }, bar.style]}
        />
      )}
      <WebView
        {...options}
        {...bar.reports}
        {...generateTestProps(`${id}.web_view.web_view`)}
        source={{ uri: isWebPage(url) ? appendParamToUrl(inOurForm(url), 'webview', '1') : 'about:blank' }}
        // Every address comes to the check below; one that this list refused would be handed to the phone.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={(request) => isWebPage(request.url)}
        allowsBackForwardNavigationGestures
        decelerationRate="normal"
        allowsLinkPreview
        pullToRefreshEnabled
        androidLayerType="hardware"
        style={styles.page}
      />
    </Box>
  );
};

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, height: 1.5, zIndex: 1 },
  page: { width: '100%', height: '100%' },
});
