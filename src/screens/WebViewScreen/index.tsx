import { useRouteParams } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box, NavigationBar } from '@/libs/ui';
import type { WebViewProps } from '@/platform/web-view';
import { WebPage } from './WebPage';

export interface WebViewScreenParams extends Partial<WebViewProps> {
  url: string;
  title?: string;
  hideProgressBar?: boolean;
}

/** A web page of ours or of a campaign. It can only navigate inside the screen. */
export const WebViewScreen = () => {
  const { title, ...page } = useRouteParams('WebViewScreen');
  return (
    <Box
      {...generateTestProps('web_view_screen.screen_container.box')}
      flex={1}
      backgroundColor={themeColors.white}
    >
      <NavigationBar title={title} testIDScreen="web_view_screen" />
      <WebPage {...page} testIDScreen="web_view_screen" />
    </Box>
  );
};
