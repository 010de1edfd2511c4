import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box, Center, DownloadButton, NavigationBar, PdfDocument, WListState } from '@/libs/ui';
import { usePdfLoading } from './usePdfLoading';

export interface PDFViewerScreenParams {
  uri: string;
  title?: string;
  /** The saved file's name without its ending. */
  filename?: string;
  downloadAccessibilityLabel?: string;
  canDownload?: boolean;
}

/** Documents are white in both looks. */
const ON_WHITE = colorSet.opulentBlue100;

const id = (element: string) => generateTestProps(`pdf_viewer_screen.${element}`);

const LoadingLayer = ({ barStyle }: { barStyle: ReturnType<typeof usePdfLoading>['barStyle'] }) => (
  <Box {...id('loading_container.box')} style={StyleSheet.absoluteFill}>
    <Animated.View
      {...id('progress.animated_view')}
      style={[{ height: 1, backgroundColor: ON_WHITE }, barStyle]}
    />
    <Center {...id('content_loading_container.box')} flex={1}>
      <ActivityIndicator
        {...id('content_loading_indicator.activity_indicator')}
        size="large"
        color={ON_WHITE}
      />
    </Center>
  </Box>
);

/** A document: a contract, the terms of a promotion. */
export const PDFViewerScreen = ({ downloadTestID }: { downloadTestID?: string }) => {
  const params = useRouteParams('PDFViewerScreen');
  const { uri = '', title, filename, canDownload = true } = params;
  const { t } = useTranslation();
  const { stage, retry, barStyle, reports } = usePdfLoading();
  return (
    <Box {...id('screen_container.box')} flex={1} backgroundColor={themeColors.white}>
      <NavigationBar
        title={title}
        centerTitle={canDownload}
        testIDScreen="pdf_viewer_screen"
        right={
          canDownload && (
            <DownloadButton
              uri={uri}
              filename={filename || 'download'}
              accessibilityLabel={params.downloadAccessibilityLabel}
              testID={downloadTestID}
              testIDScreen="pdf_viewer_screen"
            />
          )
        }
      />
      <Box {...id('screen_content.box')} flex={1}>
        {stage === 'loading' && <LoadingLayer barStyle={barStyle} />}
        {stage === 'failed' ? (
          <WListState
            state="failed"
            what={t('pdf_viewer.document')}
            onRetry={retry}
            flex={1}
            paddingTop={48}
            backgroundColor={themeColors.background700}
            testIDScreen="pdf_viewer_screen"
          />
        ) : (
          <PdfDocument uri={uri} style={{ flex: 1 }} {...reports} />
        )}
      </Box>
    </Box>
  );
};
