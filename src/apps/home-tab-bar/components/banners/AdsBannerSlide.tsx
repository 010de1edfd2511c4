import { useEffect } from 'react';
import { useAdsBannerActions, useAdsBannersInfo } from '@/core/hooks';
import { Box, FlatList, InView, SCREEN_PADDING_HORIZONTAL } from '@/libs/ui';
import { BANNER_GAP, BannerItem } from './BannerItem';
import { useImpressions } from './useImpressions';

const VIEWABLE = { minimumViewTime: 100, viewAreaCoveragePercentThreshold: 50 };

const Gap = () => <Box width={BANNER_GAP} />;

/** The advertising campaigns that run now, in a row that the customer scrolls. */
export const AdsBannerSlide = () => {
  const { banners, fetchAdsBannerInfo } = useAdsBannersInfo();
  const { openBanner } = useAdsBannerActions();
  const { setIsInView, onViewableItemsChanged } = useImpressions();
  useEffect(() => {
    void fetchAdsBannerInfo();
  }, [fetchAdsBannerInfo]);
  return (
    <InView onChange={setIsInView}>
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
