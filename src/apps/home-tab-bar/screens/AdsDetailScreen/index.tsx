import { useEffect } from 'react';
import { useAdsBannerActions, useAdsBannersInfo } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, WSubmitButton } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { WebPage } from '@/screens/WebViewScreen/WebPage';

const ID = 'ads_detail_screen';

/** The page of an advertising campaign. */
export const AdsDetailScreen = () => {
  const { t } = useTranslation();
  const { campaign_id } = useRouteParams('AdsDetailScreen');
  const { banners, fetchAdsBannerInfo } = useAdsBannersInfo();
  const { logBanner } = useAdsBannerActions();
  useEffect(() => {
    void fetchAdsBannerInfo();
  }, [fetchAdsBannerInfo]);

  const banner = banners.find((one) => one.campaign_id === campaign_id);
  const follow = () => {
    if (!banner?.cta?.url) return;
    logBanner('click_banner_CTA', banner);
    void openUrl(banner.cta.url);
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      <WebPage url={banner?.detail_url} testIDScreen={ID} />
      <WSubmitButton label={banner?.cta?.label || t('common.detail')} onPress={follow} />
    </Box>
  );
};
