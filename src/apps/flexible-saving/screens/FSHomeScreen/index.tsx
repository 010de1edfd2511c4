import { useVisits } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WListState,
  WPlaceholderEntries,
} from '@/libs/ui';
import { useGetTransactionHistory } from '../../api/history';
import { useGetExpiredOrders } from '../../api/waiting';
import { OverviewEmptyState } from '../../components/OverviewEmptyState';
import { useWaitingTransactions } from '../../logic/useWaitingTransactions';
import {
  ExpiredSection,
  HistorySection,
  SA_HOME_TRANSACTION_HISTORY_LIMIT,
  WaitingConfirmSection,
  WaitingPaymentSection,
  WaitingWithdrawSection,
} from './sections';

const ID = 'fs_home_screen';

/** Everything that happens with the customer's flexible savings, what waits first. */
export const FSHomeScreen = () => {
  const { t } = useTranslation();
  const history = useGetTransactionHistory({ limit: SA_HOME_TRANSACTION_HISTORY_LIMIT });
  const waiting = useWaitingTransactions(history.renew);
  const { getExpiredOrders, data: expired } = useGetExpiredOrders();
  useVisits(getExpiredOrders);

  const refresh = () => {
    waiting.reload();
    void getExpiredOrders();
    void history.refresh();
  };
  const retry = () => {
    waiting.reload();
    if (!history.data) void history.loadFirstTime();
  };
  const isEmpty =
    history.data?.docs.length === 0 && !waiting.isIncomplete && waiting.count + expired.length === 0;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('fs_home.transactions_title')} testIDScreen={ID} />
      <ScrollView
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 }}
        refreshControl={<RefreshControl refreshing={history.refreshing} onRefresh={refresh} />}
      >
        {history.state !== 'read' || waiting.isIncomplete ? (
          <WListState
            state={history.state === 'loading' ? 'loading' : 'failed'}
            what={t('common.history')}
            placeholder={<WPlaceholderEntries />}
            onRetry={retry}
            marginTop={16}
            testIDScreen={ID}
          />
        ) : null}
        {isEmpty ? <OverviewEmptyState /> : null}
        <WaitingPaymentSection data={waiting.payment} testIDScreen={ID} />
        <WaitingConfirmSection data={waiting.confirmation} testIDScreen={ID} />
        <WaitingWithdrawSection data={waiting.withdrawal} testIDScreen={ID} />
        <HistorySection data={history.data} testIDScreen={ID} />
        <ExpiredSection data={expired} testIDScreen={ID} />
      </ScrollView>
    </Box>
  );
};
