import type { CursorList } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { WListState } from '../../wealth/info/WListState';
import { WNextPage } from '../../wealth/info/WNextPage';

/** What a list of orders needs of its pages. */
export const useOrderPages = <Entry,>(
  { rows = [], state, ...pages }: CursorList<Entry>,
  emptyMessage?: string,
) => {
  const { t } = useTranslation();
  const what = t('stock.portfolio_order_history_tab.orders');
  return {
    orderList: rows,
    nextPage: <WNextPage pages={pages} what={what} testIDScreen="stock_orders" />,
    loadMoreResults: () => void pages.loadMore(),
    refreshing: pages.refreshing,
    onRefresh: () => void pages.refresh(),
    renderEmptyComponent: (
      <WListState
        state={state}
        what={what}
        emptyMessage={emptyMessage ?? t('stock.portfolio_order_history_tab.empty_order_history_label')}
        onRetry={() => void pages.loadFirstTime()}
        marginHorizontal={SCREEN_PADDING_HORIZONTAL}
        testIDScreen="stock_orders"
      />
    ),
  };
};
