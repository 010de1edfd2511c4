import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { ST_STOCK_DETAIL_TAB_NAME } from '@/core/constants/stock';
import { useVisits } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useFRSPortfolio } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import { readStateOf } from '@/core/utils';
import { useStockDetailLogic } from '../../api/detail';

interface StockDetailFlags {
  evaluation_tab: boolean;
  evaluation_mf: boolean;
  investment_highlights: boolean;
}

export const TAB_NAMES = [
  ST_STOCK_DETAIL_TAB_NAME.OVERALL,
  ST_STOCK_DETAIL_TAB_NAME.EVALUATION,
  ST_STOCK_DETAIL_TAB_NAME.VALUATION,
] as const;

/** The list of funds that are traded like stocks. */
const ETF = 'stock_cat_2';

/** The tab that shows. Whoever opens the page may name it, also while the page is open. */
const useTab = () => {
  const { tabIndex, code } = useRouteParams('STStockDetailScreen');
  const navigation = useNavigation();
  const logEvent = useLogEvent();
  const [index, setIndex] = useState(tabIndex ?? 0);
  const [wanted, setWanted] = useState(tabIndex);
  if (wanted !== tabIndex) {
    setWanted(tabIndex);
    if (tabIndex !== undefined) setIndex(tabIndex);
  }
  // Used once: it must not turn the page again when the customer comes back to it.
  useEffect(() => {
    if (tabIndex !== undefined) navigation.setParams({ tabIndex: undefined } as never);
  }, [tabIndex, navigation]);
  const openTab = (next: number) => {
    logEvent('stock_view_tab_in_stock_details', { stock_code: code, tab_name: TAB_NAMES[next] });
    setIndex(next);
  };
  return { index, openTab };
};

/** What the page of a stock reads, and which of its tabs shows. */
export const useStockPage = () => {
  const params = useRouteParams('STStockDetailScreen');
  const { code } = params;
  const { index, openTab } = useTab();
  const { stockDetail, stockDetailState, getStockDetail } = useStockDetailLogic();
  const { frsPortfolio, state: ownState, getFRSPortfolio } = useFRSPortfolio();
  const flags = useQueryDocument<Partial<StockDetailFlags>>(DocumentPath.stock_detail_flag);
  const logEvent = useLogEvent();

  const logVisit = useEffectEvent(() =>
    logEvent('stock_view_stock_details', {
      stock_code: code,
      from_screen: params.fromScreen,
      tab_name: TAB_NAMES[index],
      watchlist_id: params.watchlist_id,
      watchlist_name: params.watchlist_name,
      watchlist_order: params.watchlist_order,
    }),
  );
  useEffect(() => logVisit(), []);

  const read = useCallback(
    () => Promise.all([getStockDetail({ variables: { stock_code: code } }), getFRSPortfolio()]),
    [code, getStockDetail, getFRSPortfolio],
  );
  useVisits(read);

  return {
    code,
    index,
    openTab,
    stock: stockDetail,
    stockState: stockDetailState,
    /** Not known until the stock has been read. */
    isETF: stockDetail && !!stockDetail.categories?.some((category) => category.code === ETF),
    frsPortfolio,
    isOwnRead: ownState === 'read',
    readOwn: getFRSPortfolio,
    flags: flags.data,
    flagsState: readStateOf(flags.isRead || undefined, flags.isAwaited),
    readFlags: flags.retry,
    read,
  };
};
