import { useCallback, useEffect, useState } from 'react';
import { useMarketStatus, useStockMaintenance, useStockMarketIndexes } from '@/core/stock';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { FOR_YOU, useStockNews, useStockNewsCategories, type StockNews } from '../../api/news';

/** What the stock home shows, and what its customer does with the news. */
export const useStockHome = () => {
  const logEvent = useLogEvent();
  const { newsRoutes, getStockNewsCategories } = useStockNewsCategories();
  const { stockNews, getNewsPost, updateData, likeStockNews } = useStockNews();
  const { stockMarketIndexes, getStockMarketIndexes } = useStockMarketIndexes();
  const { marketStatus, getMarketInformation } = useMarketStatus();
  const { checkMaintenance } = useStockMaintenance();
  const [openKey, setOpenKey] = useState(FOR_YOU);

  useEffect(() => {
    void checkMaintenance();
    void getStockNewsCategories();
    void getStockMarketIndexes();
    void getMarketInformation();
  }, [checkMaintenance, getStockNewsCategories, getStockMarketIndexes, getMarketInformation]);

  const handleLikePost = useCallback(
    async (curRouteKey: string, { id, title, is_liked }: StockNews) => {
      const answer = await likeStockNews({ variables: { stock_news_id: id } }).catch(showFailure);
      if (answer?.data?.like_stock_news?.status === 'success')
        updateData({ type: 'like', stockNewsId: id, curRouteKey });
      logEvent(is_liked ? 'stock_unlike_news' : 'stock_like_news', {
        news_id: id,
        title,
        from_screen: 'STHomeScreen',
      });
    },
    [likeStockNews, updateData, logEvent],
  );
  const handleSharePostSuccess = useCallback(
    (curRouteKey: string, { id }: StockNews) => updateData({ type: 'share', stockNewsId: id, curRouteKey }),
    [updateData],
  );

  const openTab = ({ key, title }: { key: string; title: string }) => {
    setOpenKey(key);
    logEvent('stock_visit_marketnews_category', { category_id: key, category_name: title });
  };
  return {
    newsRoutes,
    openKey,
    openTab,
    stockNews,
    getNewsPost,
    handleLikePost,
    handleSharePostSuccess,
    stockMarketIndexes,
    marketStatus,
  };
};
