import { useCallback, useEffect, useState } from 'react';
import type { FlatListProps } from 'react-native';
import { useAdsBannerActions, type AdsBanner } from '@/core/hooks';
import { useLatest } from '@/core/utils';

/** How long the same banners must stay in view until they count as seen, in ms. */
const IMPRESSION = 3000;

/** Counts an impression for every banner that stays in view; any change of what is seen starts anew. */
export const useImpressions = () => {
  const [viewable, setViewable] = useState<AdsBanner[]>([]);
  const [isInView, setIsInView] = useState(false);
  const { logBanner } = useAdsBannerActions();
  const log = useLatest((banner: AdsBanner) => logBanner('impression_banner', banner));

  useEffect(() => {
    if (!isInView || !viewable.length) return undefined;
    const timer = setTimeout(() => viewable.forEach((banner) => log.current(banner)), IMPRESSION);
    return () => clearTimeout(timer);
  }, [isInView, viewable, log]);

  const onViewableItemsChanged: FlatListProps<AdsBanner>['onViewableItemsChanged'] = useCallback(
    ({ viewableItems }: { viewableItems: { item: AdsBanner }[] }) =>
      setViewable(viewableItems.map(({ item }) => item)),
    [],
  );
  return { setIsInView, onViewableItemsChanged };
};
