import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { appendParamToUrl, generateTestProps, inOurForm } from '@/core/utils';
import { Box, WListState } from '@/libs/ui';
import { isWebPage } from '@/platform/isWebPage';
import { WebView, type WebViewProps } from '@/platform/web-view';
import { useLoadingBar } from './useLoadingBar';

export interface WebPageProps extends Partial<WebViewProps> {
  url?: string;
  hideProgressBar?: boolean;
  /** An address that is loaded as it stands: whoever gave it out may have signed it. */
  isExact?: boolean;
  testIDScreen: string;
}

/** A web page inside a screen; it learns that it stands in the app. */
export const WebPage = (props: WebPageProps) => {
  const { url = '', hideProgressBar, isExact, testIDScreen: id, ...options } = props;
  const { t } = useTranslation();
  const bar = useLoadingBar();
  const [isFailed, setIsFailed] = useState(false);
  const address = isExact ? url : appendParamToUrl(inOurForm(url), 'webview', '1');
  if (isFailed)
    return (
      <WListState
        state="failed"
        what={t('web_page.page')}
        onRetry={() => setIsFailed(false)}
        flex={1}
        paddingTop={48}
        backgroundColor={themeColors.background700}
        testIDScreen={id}
      />
    );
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
        onLoadProgress={(event) => {
          options.onLoadProgress?.(event);
          bar.reports.onLoadProgress(event);
        }}
        onError={(event) => {
          options.onError?.(event);
          setIsFailed(true);
        }}
        {...generateTestProps(`${id}.web_view.web_view`)}
        source={{ uri: isWebPage(url) ? address : 'about:blank' }}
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
