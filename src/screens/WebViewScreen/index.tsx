import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useRouteParams } from '@/core/navigation';
import { colorSet, themeColors } from '@/core/theme';
import { appendParamToUrl, generateTestProps } from '@/core/utils';
import { Box, NavigationBar } from '@/libs/ui';
import { WebView, type WebViewProps } from '@/platform/web-view';
import { isWebPage } from './isWebPage';
import { useLoadingBar } from './useLoadingBar';

export interface WebViewScreenParams extends Partial<WebViewProps> {
  url: string;
  title?: string;
  hideProgressBar?: boolean;
}

/** A web page of ours or of a campaign. It can only navigate inside the screen. */
export const WebViewScreen = () => {
  const { url = '', title, hideProgressBar, ...options } = useRouteParams('WebViewScreen');
  const bar = useLoadingBar();
  return (
    <Box
      {...generateTestProps('web_view_screen.screen_container.box')}
      flex={1}
      backgroundColor={themeColors.white}
    >
      <NavigationBar title={title} testIDScreen="web_view_screen" />
      <Box {...generateTestProps('web_view_screen.screen_content.box')} flex={1}>
        {!hideProgressBar && (
          <Animated.View
            {...generateTestProps('web_view_screen.progress_bar.animated_view')}
            style={[styles.bar, { backgroundColor: colorSet.opulentBlue100 }, bar.style]}
          />
        )}
        <WebView
          {...options}
          {...bar.reports}
          {...generateTestProps('web_view_screen.web_view.web_view')}
          source={{ uri: isWebPage(url) ? appendParamToUrl(url, 'webview', '1') : 'about:blank' }}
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
    </Box>
  );
};

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, height: 1.5, zIndex: 1 },
  page: { width: '100%', height: '100%' },
});
