import { useEffect } from 'react';
import { useAdsBannerActions, useAdsBannersInfo, useReturning } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Box, FlatList, InView, SCREEN_PADDING_HORIZONTAL } from '@/libs/ui';
import { SectionTitle } from '../SectionTitle';
import { BANNER_GAP, BannerItem } from './BannerItem';
import { useImpressions } from './useImpressions';

const VIEWABLE = { minimumViewTime: 100, viewAreaCoveragePercentThreshold: 50 };

const Gap = () => <Box width={BANNER_GAP} />;

/** The advertising campaigns that run now, in a row that the customer scrolls, under their title. */
export const AdsBannerSlide = () => {
  const { t } = useTranslation();
  const { banners, fetchAdsBannerInfo } = useAdsBannersInfo();
  const { openBanner } = useAdsBannerActions();
  const { setIsInView, onViewableItemsChanged } = useImpressions();
  useEffect(() => {
    void fetchAdsBannerInfo();
  }, [fetchAdsBannerInfo]);
  useReturning(fetchAdsBannerInfo);
  if (banners.length === 0) return null;
  return (
    <InView onChange={setIsInView}>
      <SectionTitle title={t('common.you_may_interest')} />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
        ItemSeparatorComponent={Gap}
        data={banners}
        keyExtractor={({ campaign_id }, index) => `${campaign_id}${index}`}
        renderItem={({ item }) => <BannerItem banner={item} onPress={() => openBanner(item)} />}
        viewabilityConfig={VIEWABLE}
        onViewableItemsChanged={onViewableItemsChanged}
      />
    </InView>
  );
};
