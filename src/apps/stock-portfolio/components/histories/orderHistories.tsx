import { useEffect } from 'react';
import { ThemeBasketGroupOrderSortKeys, TRANSACTION_PAGE_SIZE } from '@/core/constants/stock';
import { useCursorList } from '@/core/hooks';
import {
  pageIn,
  useFRSOrderHistory,
  useStockOrders,
  useThemeBasketTransactions,
  type FrsStockTransaction,
} from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import { STFRSOrderList, STFRSOrderMSList, STFRSThemeOrderList, useOrderPages } from '@/libs/ui';

const useVisit = () => {
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_frs_order'), [logEvent]);
};

/** All orders of the own account, the newest first. */
export const STFRSPortfolioOrderMSTransactions = () => {
  useVisit();
  const { getStockOrders } = useStockOrders();
  const pages = useCursorList(async (after) =>
    pageIn((await getStockOrders({ first: TRANSACTION_PAGE_SIZE, after })).data?.orders),
  );
  return <STFRSOrderMSList {...useOrderPages(pages)} />;
};

const BY_ID = { idOf: ({ id }: FrsStockTransaction) => id };

/** All orders of the own account as the older service tells of them. */
export const STFRSPortfolioTransactions = () => {
  useVisit();
  const [readOrders] = useFRSOrderHistory();
  const pages = useCursorList(async (after) => {
    const skip = Number(after ?? 0);
    const page = await readOrders({ limit: TRANSACTION_PAGE_SIZE, skip });
    return (
      page && {
        nodes: page.orders,
        page_info: { end_cursor: String(skip + TRANSACTION_PAGE_SIZE), has_next_page: page.hasNext },
      }
    );
  }, BY_ID);
  return <STFRSOrderList {...useOrderPages(pages)} />;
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
    return pageIn((await getThemeBasketGroupOrders({ variables })).data?.theme_basket_group_orders);
  });
  return <STFRSThemeOrderList {...useOrderPages(pages)} />;
};
