import { handleLaunchUrl } from '@/core/links';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, WSubmitButton } from '@/libs/ui';
import { WebPage } from '@/screens/WebViewScreen/WebPage';

const ID = 'banner_detail_screen';

/** The page of a banner whose address carries a link into the app. */
export const BannerDetailScreen = () => {
  const { t } = useTranslation();
  const { url } = useRouteParams('BannerDetailScreen');
  const [, link] = url.split('?extract=');
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      <WebPage url={url} testIDScreen={ID} />
      <WSubmitButton
        label={t('banner_detail_screen.go_to_deposit_label')}
        onPress={() => link && handleLaunchUrl(link)}
      />
    </Box>
  );
};
