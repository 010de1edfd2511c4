import { ActivityIndicator, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import {
  Box,
  FlashList,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  WEmpty,
  WPendingTransactionListItem,
} from '@/libs/ui';
import type { PendingRow } from './rows';

interface OrderListProps {
  rows: PendingRow[];
  pages: {
    firstTimeLoading: boolean;
    refreshing: boolean;
    loadingMore: boolean;
    onScroll: () => void;
    refresh: () => Promise<void>;
    loadMore: () => Promise<void>;
  };
  onPressRow: (row: PendingRow) => void;
  testIDScreen?: string;
}

/** A browser must leave sideways drags to the tabs. */
const UPRIGHT = { touchAction: 'pan-y' } as ViewStyle;

const Gap = () => <Box height={12} />;

const Spinner = ({ name }: { name: string }) => (
  <ActivityIndicator
    size="large"
    color={themeColors.primary100}
    style={{ marginVertical: 24 }}
    testID={`${name}.activity_indicator`}
  />
);

/** Unpaid orders. The next page loads when the end comes into sight. */
export const OrderList = ({ rows, pages, onPressRow, testIDScreen = '' }: OrderListProps) => {
  const { bottom } = useSafeAreaInsets();
  if (pages.firstTimeLoading) return <Spinner name={`${testIDScreen}.first_loading`} />;
  return (
    <FlashList
      data={rows}
      keyExtractor={({ id }, index) => `${index}.${id}`}
      renderItem={({ item, index }) => (
        <WPendingTransactionListItem
          data={item}
          index={index}
          onPress={onPressRow}
          testIDScreen={testIDScreen}
        />
      )}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{
        ...UPRIGHT,
        flexGrow: 1,
        paddingTop: 16,
        paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
        paddingBottom: 24 + bottom,
      }}
      onScroll={pages.onScroll}
      onEndReached={() => void pages.loadMore()}
      onEndReachedThreshold={0.01}
      refreshControl={<RefreshControl refreshing={pages.refreshing} onRefresh={() => void pages.refresh()} />}
      ListEmptyComponent={<WEmpty marginTop={100} testIDScreen={testIDScreen} />}
      ListFooterComponent={pages.loadingMore ? <Spinner name={`${testIDScreen}.loading_more`} /> : null}
      testID={`${testIDScreen}.list`}
    />
  );
};
