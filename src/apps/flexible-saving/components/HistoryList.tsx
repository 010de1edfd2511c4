import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, type ReactElement } from 'react';
import { ActivityIndicator } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, FlashList, RefreshControl, SCREEN_PADDING_HORIZONTAL, WEmpty } from '@/libs/ui';
import { useGetTransactionHistory } from '../api/history';
import { FSTransactionHistoryItem } from './FSTransactionHistoryItem';

const ID = 'fs_transaction_history_screen';

const Gap = () => <Box height={12} />;

const Spinner = () => (
  <ActivityIndicator size="large" color={themeColors.primary100} style={{ marginVertical: 24 }} />
);

/** Loads the first page anew each time the customer comes back. */
const useHistory = () => {
  const pages = useGetTransactionHistory();
  const { refresh } = pages;
  const isOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isOpened.current) void refresh();
      isOpened.current = true;
    }, [refresh]),
  );
  return pages;
};

const Unread = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box>
      <WEmpty message={t('fs_transaction_history.unread')} testIDScreen={ID} />
      <Button label={t('common.retry')} accessibilityLabel="retry" testIDScreen={ID} onPress={onRetry} />
    </Box>
  );
};

interface HistoryListProps {
  /** Above the rows. */
  header?: ReactElement;
  /** The header has entries of its own: then an empty history is no empty screen. */
  hasMore?: boolean;
  onRefresh?: () => void;
}

/** Every movement of the flexible balance. The next page loads when the end comes into sight. */
export const HistoryList = ({ header, hasMore = false, onRefresh }: HistoryListProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const pages = useHistory();
  if (pages.firstTimeLoading) return <Spinner />;
  const isEmpty = pages.data?.docs.length === 0 && !hasMore;
  return (
    <FlashList
      data={pages.data?.docs ?? []}
      keyExtractor={({ transaction_id }, index) => transaction_id ?? String(index)}
      renderItem={({ item, index }) => (
        <FSTransactionHistoryItem
          row={item}
          accessibilityLabel={`transaction_history_item_${index}`}
          testIDScreen={ID}
        />
      )}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={isEmpty ? null : header}
      ListEmptyComponent={
        pages.data ? (
          <WEmpty
            marginTop={isEmpty ? 100 : 0}
            message={t('fs_transaction_history.empty_list_message')}
            testIDScreen={ID}
          />
        ) : (
          <Unread onRetry={() => void pages.loadFirstTime()} />
        )
      }
      ListFooterComponent={pages.loadingMore ? <Spinner /> : null}
      contentContainerStyle={{
        paddingTop: 16,
        paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
        paddingBottom: 24 + bottom,
      }}
      onScroll={pages.onScroll}
      onEndReached={() => void pages.loadMore()}
      onEndReachedThreshold={0.01}
      refreshControl={
        <RefreshControl
          refreshing={pages.refreshing}
          onRefresh={() => {
            onRefresh?.();
            void pages.refresh();
          }}
        />
      }
      testID={`${ID}.list`}
    />
  );
};
