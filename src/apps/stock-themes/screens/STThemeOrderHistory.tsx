import { memo, useMemo, useState } from 'react';
import { TRANSACTION_PAGE_SIZE } from '@/core/constants/stock';
import { useCursorList } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { formatDong, groupByTimeTransactionHistories } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import {
  Box,
  MovementRow,
  outcomeLooks,
  STFRSThemeOrderList,
  STHeader,
  STSafeAreaView,
  STTabbar,
  SwipePages,
  useOrderPages,
  usePagedList,
  WTitledList,
} from '@/libs/ui';
import { getThemeBasketHistory } from '../api/orders';
import { getThemeSubscriptionTransactions, type ThemeSubscriptionTransaction } from '../api/subscriptions';

const TABS = [
  { key: 'investment_history', title: 'stock.theme_order_history.investment_history_tab' },
  { key: 'subscribe_history', title: 'stock.theme_order_history.subscribe_history_tab' },
] as const;

const STThemeInvestmentHistory = ({ themeId }: { themeId: string }) => {
  const { t } = useTranslation();
  const pages = useCursorList((after) => getThemeBasketHistory(themeId, TRANSACTION_PAGE_SIZE, after));
  const none = t('stock.theme_order_history.empty_theme_investment_history_label');
  return <STFRSThemeOrderList {...useOrderPages(pages, none)} />;
};

const OUTCOMES: Partial<Record<string, 'success' | 'failed'>> = { SUCCESS: 'success', FAILED: 'failed' };

const STThemeSubscribeHistoryItem = memo(({ amount, status, theme }: ThemeSubscriptionTransaction) => {
  const { t } = useTranslation();
  const outcome = OUTCOMES[status ?? ''] ?? 'pending';
  return (
    <MovementRow
      isIncoming={false}
      title={t('stock.theme_order_history.plan', { themeName: theme?.name ?? '' })}
      amount={`-${formatDong(amount)}`}
      look={outcomeLooks()[outcome]}
      status={t(`stock.theme_order_history.${outcome}`)}
    />
  );
});

const drawPayment = (payment: ThemeSubscriptionTransaction) => <STThemeSubscribeHistoryItem {...payment} />;
const keyOf = ({ id }: ThemeSubscriptionTransaction) => id ?? '';

const STThemeSubscribeHistory = ({ themeId }: { themeId: string }) => {
  const { t } = useTranslation();
  const pages = useCursorList(async () => {
    const nodes = await getThemeSubscriptionTransactions(themeId);
    return nodes ? { nodes } : undefined;
  });
  const {
    contentContainerStyle: _,
    ItemSeparatorComponent: __,
    ...list
  } = usePagedList({
    pages,
    isWide: true,
    what: t('stock.theme_order_history.payments'),
    emptyMessage: t('stock.theme_order_history.empty_order_history_label'),
    testIDScreen: 'theme_payments',
  });
  const sections = useMemo(
    () => groupByTimeTransactionHistories(pages.rows ?? [], 'created_at'),
    [pages.rows],
  );
  return <WTitledList {...list} isWide sections={sections} keyOf={keyOf} renderRow={drawPayment} />;
};

/** What the customer has ordered of a basket, and paid for its subscription. */
export const STThemeOrderHistory = () => {
  const { t } = useTranslation();
  const { themeId, initialIndex = 0 } = useRouteParams('STThemeOrderHistory');
  const [index, setIndex] = useState(initialIndex);
  return (
    <STSafeAreaView>
      <Box paddingHorizontal={24} paddingBottom={16}>
        <STHeader titleSize={20} title={t('stock.theme_order_history.header_title')} />
      </Box>
      <Box paddingHorizontal={24}>
        <STTabbar routes={TABS} currentIndex={index} onPress={setIndex} />
      </Box>
      <Box flex={1}>
        <SwipePages index={index} onChangeIndex={setIndex}>
          <STThemeInvestmentHistory themeId={themeId} />
          <STThemeSubscribeHistory themeId={themeId} />
        </SwipePages>
      </Box>
    </STSafeAreaView>
  );
};
