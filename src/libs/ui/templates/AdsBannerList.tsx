import { useEffect } from 'react';
import {
  useAdsBannerActions,
  useAdsBannersInfo,
  useImpression,
  useReturning,
  type AdsBanner,
} from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../atoms/Box';
import { Image } from '../atoms/Image';
import { Text } from '../atoms/Text';
import { Card } from '../molecules/Card';
import { InView } from '../molecules/InView';

const BannerCard = ({ banner }: { banner: AdsBanner }) => {
  const { campaign_id, banner_cta, logo, title, description } = banner;
  const { t } = useTranslation();
  const { openBanner } = useAdsBannerActions();
  return (
    <Card
      variant="flat"
      padding={12}
      testID={`press-banner-${campaign_id}`}
      onPress={() => openBanner(banner)}
    >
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
  const { logBanner } = useAdsBannerActions();
  const see = useImpression({ isInView: false }, () => logBanner('impression_banner', banner));
  return (
    <InView onChange={(isInView) => see({ isInView })}>
      <BannerCard banner={banner} />
    </InView>
  );
};

/** The advertising campaigns that run now, one card each, under their title. */
export const AdsBannerList = (box: BoxProps) => {
  const { t } = useTranslation();
  const { banners, fetchAdsBannerInfo } = useAdsBannersInfo();
  useEffect(() => {
    void fetchAdsBannerInfo();
  }, [fetchAdsBannerInfo]);
  useReturning(fetchAdsBannerInfo);
  if (banners.length === 0) return null;
  return (
    <Box {...box}>
      <Text bold size={16} lineHeight={24} marginBottom={6}>
        {t('common.you_may_interest')}
      </Text>
      {banners.map((banner, index) => (
        <Box key={`${banner.campaign_id}${index}`} marginVertical={6}>
          <CountedCard banner={banner} />
        </Box>
      ))}
    </Box>
  );
};
