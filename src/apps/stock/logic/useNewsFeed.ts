import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { RouteName } from '@/core/navigation';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { useStockNews, type HeldNews, type StockNews } from '../api/news';

/** The news that a screen shows, with what its customer does to them. */
export const useNewsFeed = (fromScreen: RouteName, stockAssetId?: string) => {
  const logEvent = useLogEvent();
  const { stockNews, getNewsPost, updateData, likeStockNews } = useStockNews(stockAssetId);

  const latestNews = useLatest(stockNews);

  const handleLikePost = useCallback(
    async (curRouteKey: string, news: StockNews) => {
      const { id, title, is_liked } = news;
      const answer = await likeStockNews(news, () =>
        getNewsPost(curRouteKey, 0, latestNews.current[curRouteKey]?.newsList.length),
      );
      if (!answer?.data) return;
      if (answer.data.like_stock_news?.status === 'success')
        updateData({ type: 'like', stockNewsId: id, curRouteKey });
      logEvent(is_liked ? 'stock_unlike_news' : 'stock_like_news', {
        news_id: id,
        title,
        from_screen: fromScreen,
      });
    },
    [likeStockNews, getNewsPost, latestNews, updateData, logEvent, fromScreen],
  );
  const handleSharePostSuccess = useCallback(
    (curRouteKey: string, { id }: StockNews) => updateData({ type: 'share', stockNewsId: id, curRouteKey }),
    [updateData],
  );
  return { stockNews, getNewsPost, handleLikePost, handleSharePostSuccess };
};

interface NewsPages {
  news?: HeldNews;
  /** Whether its list is the one in front. */
  isFocused?: boolean;
  /** Reads from the start, or from an offset on; answers whether that worked. */
  getPage: (offset?: number, limit?: number) => Promise<boolean>;
}

/** The pages of a list of news: read anew on each visit, as far as they were read before. */
export const useNewsPages = ({ news, isFocused = true, getPage }: NewsPages) => {
  const [activity, setActivity] = useState<'refresh' | 'more'>();
  const [isFailed, setIsFailed] = useState(false);
  const [isMoreUnread, setIsMoreUnread] = useState(false);
  const latest = useLatest({ news, activity, getPage });

  const read = useCallback(async () => {
    const { getPage: get, news: held } = latest.current;
    setIsFailed(!(await get(0, held?.newsList.length || undefined)));
  }, [latest]);
  useFocusEffect(
    useCallback(() => {
      if (isFocused) void read();
    }, [isFocused, read]),
  );

  const during = async (kind: NonNullable<typeof activity>, work: Promise<boolean>) => {
    setActivity(kind);
    const isRead = await work;
    setIsMoreUnread(kind === 'more' && !isRead);
    setActivity(undefined);
  };
  const loadMore = async () => {
    const { news: held, activity: current } = latest.current;
    if (held?.hasNext && !current) await during('more', getPage(held.newsList.length));
  };
  return {
    state: news ? ('read' as const) : isFailed ? ('failed' as const) : ('loading' as const),
    isRefreshing: activity === 'refresh',
    retry: () => {
      setIsFailed(false);
      void read();
    },
    refresh: () => void during('refresh', getPage()),
    readMore: () => void loadMore(),
    /** For `WNextPage`. */
    nextPage: {
      loadingMore: !!news?.hasNext && (!isMoreUnread || activity === 'more'),
      isMoreUnread,
      loadMore,
    },
  };
};
