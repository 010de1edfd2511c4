import type { ReactElement } from 'react';
import { ActivityIndicator } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import { Box, FlashList, NavigationBar, RefreshControl, WEmpty } from '@/libs/ui';
import type { PendingOrderPages } from '../../logic/usePendingOrderPages';

interface PendingOrderListProps {
  title: string;
  pages: PendingOrderPages;
  /** One card an order, each with a key. */
  cards: ReactElement[];
  testIDScreen: string;
}

const Gap = () => <Box height={12} />;

/** The screen of unfinished orders. The next page loads when the end comes into sight. */
export const PendingOrderList = ({ title, pages, cards, testIDScreen }: PendingOrderListProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <FlashList
        data={cards}
        renderItem={({ item }) => item}
        keyExtractor={(card) => String(card.key)}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={{ paddingTop: 8, paddingBottom: 24 + bottom }}
        onScroll={pages.onScroll}
        onEndReached={pages.loadMore}
        onEndReachedThreshold={0.01}
        refreshControl={<RefreshControl refreshing={pages.refreshing} onRefresh={pages.refresh} />}
        ListEmptyComponent={
          pages.firstTimeLoading ? (
            <ActivityIndicator color={themeColors.primary100} style={{ marginTop: 200 }} />
          ) : (
            <WEmpty marginTop={200} testIDScreen={testIDScreen} />
          )
        }
        ListFooterComponent={
          pages.loadingMore ? (
            <ActivityIndicator color={themeColors.primary100} style={{ marginTop: 16 }} />
          ) : null
        }
        testID={`${testIDScreen}.list`}
      />
    </Box>
  );
};
