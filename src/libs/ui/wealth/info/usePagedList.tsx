import { useRef, type ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { usePaginatedList } from '@/core/hooks';
import { Box } from '../../atoms/Box';
import { RefreshControl } from '../../atoms/RefreshControl';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { WListState } from './WListState';
import { WNextPage } from './WNextPage';
import { WPlaceholderEntries } from './WPlaceholderDetail';

type Pages = ReturnType<typeof usePaginatedList>;

/** Of `usePaginatedList` or `useCursorList`. */
export type ListPages = Pick<
  Pages,
  'state' | 'refreshing' | 'loadingMore' | 'isMoreUnread' | 'refresh' | 'loadMore' | 'loadFirstTime'
> &
  Partial<Pick<Pages, 'onScroll'>>;

export interface PagedListOptions {
  pages: ListPages;
  /** What a failure names: "Chưa tải được {{what}}". */
  what?: string;
  emptyMessage?: string;
  /** In the shape of the rows; a history's cards unless given. */
  placeholder?: ReactNode;
  /** The rows bring their own distance to the edges. */
  isWide?: boolean;
  /** What is read anew beside the rows. */
  onRefresh?: () => void;
  testIDScreen: string;
}

const Gap = () => <Box height={12} />;

/** A first page that doesn't fill its list can't be scrolled: the next one comes by itself then. */
const useFilling = ({ state, onScroll }: ListPages, readOn: () => void) => {
  const heights = useRef({ list: 0, rows: 0 });
  const note = (measured: Partial<typeof heights.current>) => {
    const { list, rows } = Object.assign(heights.current, measured);
    if (state !== 'read' || !list || !rows || rows > list) return;
    onScroll?.();
    readOn();
  };
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => note({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, height: number) => note({ rows: height }),
  };
};

/**
 * All that a list of pages needs beside its rows, as properties of `FlashList` and `SectionList`: what stands there
 * while there are none, the next page before the end comes into sight, and a new first page when it is pulled down.
 */
export const usePagedList = ({
  pages,
  onRefresh,
  isWide = false,
  placeholder = <WPlaceholderEntries />,
  testIDScreen,
  ...state
}: PagedListOptions) => {
  const { bottom } = useSafeAreaInsets();
  /** What could not be read is asked for when the customer wants it: a list tells of its end each time it is drawn. */
  const readOn = () => {
    if (!pages.isMoreUnread) void pages.loadMore();
  };
  const filling = useFilling(pages, readOn);
  const edge = (isNeeded: boolean) => (isNeeded ? SCREEN_PADDING_HORIZONTAL : 0);
  return {
    ...filling,
    ItemSeparatorComponent: Gap,
    ListEmptyComponent: (
      <WListState
        {...state}
        placeholder={placeholder}
        state={pages.state}
        onRetry={() => {
          onRefresh?.();
          void pages.loadFirstTime();
        }}
        marginHorizontal={edge(isWide)}
        testIDScreen={testIDScreen}
      />
    ),
    ListFooterComponent: <WNextPage pages={pages} what={state.what} testIDScreen={testIDScreen} />,
    contentContainerStyle: {
      paddingTop: 16,
      paddingHorizontal: edge(!isWide),
      paddingBottom: 24 + bottom,
    },
    onScroll: pages.onScroll,
    onEndReached: readOn,
    onEndReachedThreshold: 2,
    refreshControl: (
      <RefreshControl
        refreshing={pages.refreshing}
        onRefresh={() => {
          onRefresh?.();
          void pages.refresh();
        }}
      />
    ),
    testID: `${testIDScreen}.list`,
  };
};
