import type { ReactElement } from 'react';
import { ActivityIndicator, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import { Box, FlashList, RefreshControl, SCREEN_PADDING_HORIZONTAL, WEmpty } from '@/libs/ui';

interface OrderListProps<Order> {
  orders: readonly Order[];
  pages: {
    firstTimeLoading: boolean;
    refreshing: boolean;
    loadingMore: boolean;
    onScroll?: () => void;
    refresh: () => Promise<void>;
    loadMore: () => Promise<void>;
  };
  renderOrder: (order: Order, index: number) => ReactElement;
  spinnerSize?: 'small' | 'large';
  testIDScreen?: string;
}

/** A browser must leave sideways drags to the tabs. */
const UPRIGHT = { touchAction: 'pan-y' } as ViewStyle;

const Gap = () => <Box height={12} />;

/** Unpaid orders. The next page loads when the end comes into sight. */
export const OrderList = <Order,>({
  orders,
  pages,
  renderOrder,
  spinnerSize = 'large',
  testIDScreen = '',
}: OrderListProps<Order>) => {
  const { bottom } = useSafeAreaInsets();
  const spinner = (name: string) => (
    <ActivityIndicator
      size={spinnerSize}
      color={themeColors.primary100}
      style={{ marginVertical: 24 }}
      testID={`${testIDScreen}.${name}.activity_indicator`}
    />
  );
  if (pages.firstTimeLoading) return spinner('first_loading');
  return (
    <FlashList
      data={orders}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => renderOrder(item, index)}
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
      ListFooterComponent={pages.loadingMore ? spinner('loading_more') : null}
      testID={`${testIDScreen}.list`}
    />
  );
};
