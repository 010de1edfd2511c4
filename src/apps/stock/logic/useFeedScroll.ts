import type { FlashListRef } from '@shopify/flash-list';
import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

type List = Pick<FlashListRef<unknown>, 'scrollToOffset'>;

/**
 * Lists under one header that gives place as they scroll. The header follows the list in front; the next one takes over
 * where that stands, and keeps its own place when it has been read further.
 */
export const useFeedScroll = (collapse: number) => {
  const scrollY = useSharedValue(0);
  const [feeds] = useState(() => {
    const lists = new Map<string, List | null>();
    const places = new Map<string, number>();
    let front = '';

    const move = (offset: number, animated = false) => {
      places.set(front, offset);
      lists.get(front)?.scrollToOffset({ offset, animated });
    };
    return {
      register: (key: string) => (list: List | null) => void lists.set(key, list),
      follow: (key: string) => (event: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { y } = event.nativeEvent.contentOffset;
        places.set(key, y);
        if (key === front) scrollY.value = y;
      },
      bringToFront: (key: string) => {
        const reached = places.get(front) ?? 0;
        front = key;
        const own = places.get(key) ?? 0;
        const place = reached < collapse ? Math.max(reached, 0) : Math.max(own, collapse);
        move(place);
        scrollY.value = place;
      },
      /** The start of the list in front, under the small header. */
      toStart: () => move(collapse, true),
    };
  });
  return { scrollY, feeds };
};
export type Feeds = ReturnType<typeof useFeedScroll>['feeds'];
