import { readRunningBanner, useAdsBannerActions, useFocusedRead, type AdsBanner } from '@/core/hooks';
import { inLanguage } from '@/core/cloud';
import { goBack, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, WEmpty, WListState, WSubmitButton } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { WebPage } from '@/screens/WebViewScreen/WebPage';

const ID = 'ads_detail_screen';

const Campaign = ({ banner }: { banner: AdsBanner }) => {
  const { t } = useTranslation();
  const { logBanner } = useAdsBannerActions();
  const follow = () => {
    if (!banner.cta?.url) return;
    logBanner('click_banner_CTA', banner);
    void openUrl(banner.cta.url);
  };
  return (
    <>
      <WebPage url={banner.detail_url} testIDScreen={ID} />
      <WSubmitButton label={banner.cta?.label || t('common.detail')} onPress={follow} />
    </>
  );
};

const Ended = () => {
  const { t } = useTranslation();
  return (
    <>
      <WEmpty message={t('ads_detail_screen.over')} testIDScreen={ID} />
      <WSubmitButton label={t('common.back')} accessibilityLabel="back" testIDScreen={ID} onPress={goBack} />
    </>
  );
};

/** The page of an advertising campaign. */
export const AdsDetailScreen = () => {
  const { t, language } = useTranslation();
  const { campaign_id } = useRouteParams('AdsDetailScreen');
  const { data, state, retry } = useFocusedRead(async () => ({
    banner: await readRunningBanner(campaign_id),
  }));
  const content = data?.banner ? <Campaign banner={inLanguage(data.banner, language)} /> : <Ended />;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      {data ? (
        content
      ) : (
        <WListState
          state={state}
          what={t('ads_detail_screen.page')}
          onRetry={retry}
          padding={24}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};
