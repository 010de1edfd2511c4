import { useEffect } from 'react';
import { ThemeBasketGroupOrderSortKeys, TRANSACTION_PAGE_SIZE } from '@/core/constants/stock';
import { useCursorList, type CursorList } from '@/core/hooks';
import { useStockOrders, useThemeBasketTransactions } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { SCREEN_PADDING_HORIZONTAL, STFRSOrderMSList, STFRSThemeOrderList, WListState } from '@/libs/ui';

const useVisit = () => {
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_frs_order'), [logEvent]);
};

/** What a list of orders needs of its pages. */
const useOrderList = <Entry,>({ rows = [], state, ...pages }: CursorList<Entry>) => {
  const { t } = useTranslation();
  return {
    orderList: rows,
    loadingMore: pages.loadingMore,
    loadMoreResults: () => void pages.loadMore(),
    refreshing: pages.refreshing,
    onRefresh: () => void pages.refresh(),
    renderEmptyComponent: (
      <WListState
        state={state}
        what={t('stock.history_screen.orders')}
        emptyMessage={t('stock.portfolio_order_history_tab.empty_order_history_label')}
        onRetry={() => void pages.loadFirstTime()}
        marginHorizontal={SCREEN_PADDING_HORIZONTAL}
        testIDScreen="stock_orders"
      />
    ),
  };
};

/** All orders of the own account, the newest first. */
export const STFRSPortfolioOrderMSTransactions = () => {
  useVisit();
  const { getStockOrders } = useStockOrders();
  const pages = useCursorList(
    async (after) =>
      (await getStockOrders({ first: TRANSACTION_PAGE_SIZE, after })).data?.orders ?? undefined,
  );
  return <STFRSOrderMSList {...useOrderList(pages)} />;
};

/** All orders for whole baskets. */
export const STFRSPortfolioThemeTransaction = () => {
  useVisit();
  const { getThemeBasketGroupOrders } = useThemeBasketTransactions();
  const pages = useCursorList(async (after) => {
    const variables = {
      first: TRANSACTION_PAGE_SIZE,
      after,
      reverse: true,
      sort_keys: ThemeBasketGroupOrderSortKeys.CREATED_AT,
    };
    return (await getThemeBasketGroupOrders({ variables })).data?.theme_basket_group_orders ?? undefined;
  });
  return <STFRSThemeOrderList {...useOrderList(pages)} />;
};
