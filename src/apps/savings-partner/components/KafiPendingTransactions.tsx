/*
 * Lists a customer's unpaid transactions at the savings partner, read page by page through a
 * cursor. The list hook holds the rows and the state of loading, and the list hands it back three
 * events: reaching the end, pulling to refresh and retrying. Pressing a row opens the payment
 * screen for the contract behind that transaction.
 */
import { ArrowCircleRightIcon } from 'phosphor-react-native/src/icons/ArrowCircleRight';
import { ActivityIndicator } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCursorList } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { getUnpaidKafiTransactions, type KafiTransaction } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatNumber } from '@/core/utils';
import {
  Box,
  Caption,
  FlashList,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  WListState,
} from '@/libs/ui';

/**
 * Takes a whole transaction as its props, since the list spreads each item into it. The contract
 * and its product may be absent, so the name is read with optional chaining and the row still
 * shows its date and amount.
 */
const Transaction = ({ amount, created_at, contract }: KafiTransaction) => {
  const { t } = useTranslation();
  // The route wants a string for `contractId`, hence the fallback. `canGoBack` tells the payment
  // screen that the customer came from a list and may return to it.
  const pay = () =>
    navigate('SavingsKafiPaymentInfoScreen', { contractId: contract?.id ?? '', canGoBack: true });
  return (
    <TouchArea
      accessibilityLabel="press-kafi-pending-transaction"
      flexDirection="row"
      justifyContent="space-between"
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
      onPress={pay}
    >
      <Box flex={1} marginRight={12}>
        <Text bold>
          {t('sa_kafi_pending_transaction.product_name', { name: contract?.product?.name ?? '' })}
        </Text>
        <Caption>{formatDate(created_at)}</Caption>
      </Box>
      <Box alignItems="flex-end">
        <Text bold>{formatNumber(amount, { showCurrency: true, showSign: 'only-positive' })}</Text>
        <Box flexDirection="row" alignItems="center">
          <Text color={themeColors.primary100} marginRight={4}>
            {t('sa_kafi_pending_transaction.complete_now')}
          </Text>
          <ArrowCircleRightIcon size={16} color={themeColors.primary100} />
        </Box>
      </Box>
    </TouchArea>
  );
};

/**
 * Declared outside the list so that its identity stays the same between renders; an inline
 * component would be mounted anew each time.
 */
const Gap = () => <Box height={12} />;

/** Contracts and deposits at the savings partner that are not paid yet; each leads to its payment. */
export const KafiPendingTransactions = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t } = useTranslation();
  // Added to the bottom padding so that the last row can scroll clear of the system bar: an inset
  // of 34 gives 24 + 34 = 58.
  const { bottom } = useSafeAreaInsets();
  // `after` is the cursor from which the next page is read; the hook supplies it, so this function
  // keeps no position itself.
  const list = useCursorList((after) => getUnpaidKafiTransactions({ after }));
  return (
    <FlashList
      data={list.rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Transaction {...item} />}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{
        flexGrow: 1,
        paddingTop: 16,
        paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
        paddingBottom: 24 + bottom,
      }}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.01}
      refreshControl={<RefreshControl refreshing={list.refreshing} onRefresh={list.refresh} />}
      ListEmptyComponent={
        <WListState
          state={list.state}
          what={t('sa_kafi_pending_transaction.what')}
          onRetry={list.retry}
          testIDScreen={testIDScreen}
        />
      }
      ListFooterComponent={list.loadingMore ? <ActivityIndicator color={themeColors.primary100} /> : null}
      testID={`${testIDScreen}.list`}
    />
  );
};
