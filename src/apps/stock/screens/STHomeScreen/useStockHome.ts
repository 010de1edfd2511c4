import { useCallback, useState } from 'react';
import { useVisits } from '@/core/hooks';
import { useMarketStatus, useStockMaintenance, useStockMarketIndexes } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { FOR_YOU, useStockNewsCategories } from '../../api/news';
import { useNewsFeed } from '../../logic/useNewsFeed';

/** What the stock home shows, and what its customer does with the news. */
export const useStockHome = () => {
  const logEvent = useLogEvent();
  const { newsRoutes, getStockNewsCategories } = useStockNewsCategories();
  const feed = useNewsFeed('STHomeScreen');
  const { stockMarketIndexes, getStockMarketIndexes } = useStockMarketIndexes();
  const { marketStatus, isMarketStatusKnown, getMarketInformation } = useMarketStatus();
  const { checkMaintenance } = useStockMaintenance();
  const [openKey, setOpenKey] = useState(FOR_YOU);

  /** Only "for you" is there without them. */
  const hasCategories = useLatest(newsRoutes.length > 1);
  const readCategories = useCallback(() => {
    if (!hasCategories.current) void getStockNewsCategories();
  }, [hasCategories, getStockNewsCategories]);
  useVisits(readCategories);
  const readMarket = useCallback(() => {
    void checkMaintenance();
    void getStockMarketIndexes();
    void getMarketInformation();
  }, [checkMaintenance, getStockMarketIndexes, getMarketInformation]);
  useVisits(readMarket);

  const openTab = ({ key, title }: { key: string; title: string }) => {
    setOpenKey(key);
    logEvent('stock_visit_marketnews_category', { category_id: key, category_name: title });
  };
  return {
    newsRoutes,
    openKey,
    openTab,
    ...feed,
    stockMarketIndexes,
    marketStatus: isMarketStatusKnown ? marketStatus : undefined,
  };
};
