import { useEffect, useState } from 'react';
import { useAdsBannersInfo, type AdsBanner } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { openUrl } from '@/platform/open-url';
import { Box } from '../atoms/Box';
import { Image } from '../atoms/Image';
import { Text } from '../atoms/Text';
import { Card } from '../molecules/Card';
import { InView } from '../molecules/InView';

/** How long a banner must stay on the screen until it counts as seen, in ms. */
const IMPRESSION = 3000;

const useBannerEvent = ({ campaign_id, campaign_name }: AdsBanner) => {
  const logEvent = useLogEvent();
  const userId = useAppSelector((state) => state.user?.id ?? '');
  return (name: 'click_banner' | 'impression_banner') =>
    logEvent(name, { campaign_id, campaign_name, timestamp: new Date().toISOString(), user_id: userId });
};

const BannerCard = ({ banner }: { banner: AdsBanner }) => {
  const { campaign_id, banner_cta, logo, title, description } = banner;
  const { t } = useTranslation();
  const log = useBannerEvent(banner);
  const open = () => {
    log('click_banner');
    if (banner_cta?.url) void openUrl(banner_cta.url);
    else navigate('AdsDetailScreen', { campaign_id });
  };
  return (
    <Card variant="flat" padding={12} testID={`press-banner-${campaign_id}`} onPress={open}>
      <Box flexDirection="row" alignItems="flex-start">
        {logo && (
          <Image source={{ uri: logo }} width={48} height={48} resizeMode="contain" marginRight={16} />
        )}
        <Box flex={1}>
          <Text semiBold>{title}</Text>
          <Text size={12} lineHeight={16} color={themeColors.text60}>
            {description}
          </Text>
        </Box>
      </Box>
      <Box flexDirection="row" alignItems="flex-end" paddingHorizontal={16}>
        <Text semiBold flex={1} textAlign="right" color={themeColors.primary100}>
          {banner_cta?.label || t('common.detail')}
        </Text>
      </Box>
    </Card>
  );
};

/** Counts one impression for each stay on the screen that is long enough. */
const CountedCard = ({ banner }: { banner: AdsBanner }) => {
  const [isInView, setIsInView] = useState(false);
  const log = useLatest(useBannerEvent(banner));
  useEffect(() => {
    if (!isInView) return undefined;
    const timer = setTimeout(() => log.current('impression_banner'), IMPRESSION);
    return () => clearTimeout(timer);
  }, [isInView, log]);
  return (
    <InView onChange={setIsInView}>
      <BannerCard banner={banner} />
    </InView>
  );
};

/** The advertising campaigns that run now, one card each. */
export const AdsBannerList = () => {
  const { banners, fetchAdsBannerInfo } = useAdsBannersInfo();
  useEffect(() => {
    void fetchAdsBannerInfo();
  }, [fetchAdsBannerInfo]);
  return banners.map((banner, index) => (
    <Box key={`${banner.campaign_id}${index}`} marginVertical={6}>
      <CountedCard banner={banner} />
    </Box>
  ));
};
