import { useCallback } from 'react';
import type { FlatListProps } from 'react-native';
import { useAdsBannerActions, useImpression, type AdsBanner } from '@/core/hooks';

/** Counts an impression for every banner that stays in view; any change of what is seen starts anew. */
export const useImpressions = () => {
  const { logBanner } = useAdsBannerActions();
  const see = useImpression({ isInView: false, banners: [] as AdsBanner[] }, ({ banners }) =>
    banners.forEach((banner) => logBanner('impression_banner', banner)),
  );
  const setIsInView = useCallback((isInView: boolean) => see({ isInView }), [see]);
  const onViewableItemsChanged: FlatListProps<AdsBanner>['onViewableItemsChanged'] = useCallback(
    ({ viewableItems }: { viewableItems: { item: AdsBanner }[] }) =>
      see({ banners: viewableItems.map(({ item }) => item) }),
    [see],
  );
  return { setIsInView, onViewableItemsChanged };
};
