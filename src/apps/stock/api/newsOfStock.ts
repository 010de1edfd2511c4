import { useCallback, useState } from 'react';
import { frsGraphql, useLazyFRSQuery, type ResultOf } from '@/core/graphql';
import { useLogEvent } from '@/core/tracking';
import { afterLike, afterShare, NEWS_FIELDS, useNewsReactions } from './news';

const GET_STOCK_NEWS_LIST_BY_ID = frsGraphql(`
  query stock_news_list($category_id: ID, $stock_asset_id: String, $limit: Int, $skip: Int) {
    stock_news_list(limit: $limit, skip: $skip, category_id: $category_id, stock_asset_id: $stock_asset_id) {
      stock_news_list {
        ${NEWS_FIELDS}
        content
        url
        author
        language
        is_pin
        categories {
          id
          name
          code
        }
      }
      has_next
    }
  }
`);

type Answer = ResultOf<typeof GET_STOCK_NEWS_LIST_BY_ID>['stock_news_list'];
export type NewsOfStock = NonNullable<NonNullable<Answer>['stock_news_list']>[number];

/** The latest news about one stock, which the customer can like and share. */
export const useNewsLogic = (stock_asset_id: string | null | undefined, limit: number) => {
  const logEvent = useLogEvent();
  const [getStockNewsByStockAssetId] = useLazyFRSQuery(GET_STOCK_NEWS_LIST_BY_ID);
  const { likeStockNews } = useNewsReactions();
  const [newsList, setNewsList] = useState<NewsOfStock[]>([]);

  /** Answers whether they could be read. */
  const read = useCallback(async () => {
    if (!stock_asset_id) return false;
    const variables = { stock_asset_id, skip: 0, limit, category_id: '' };
    const latest = (await getStockNewsByStockAssetId({ variables })).data?.stock_news_list?.stock_news_list;
    if (latest) setNewsList(latest);
    return !!latest;
  }, [stock_asset_id, limit, getStockNewsByStockAssetId]);

  const change = useCallback((id: string, how: (news: NewsOfStock) => NewsOfStock) => {
    setNewsList((all) => all.map((news) => (news.id === id ? how(news) : news)));
  }, []);

  const handleLikePost = useCallback(
    async (news?: NewsOfStock) => {
      if (!news?.id) return;
      const answer = await likeStockNews(news, read);
      if (!answer?.data) return;
      if (answer.data.like_stock_news?.status === 'success') change(news.id, afterLike);
      logEvent(news.is_liked ? 'stock_unlike_news' : 'stock_like_news', {
        news_id: news.id,
        title: news.title,
        from_screen: 'STStockDetailScreen',
      });
    },
    [change, likeStockNews, logEvent, read],
  );

  const handleShareSuccess = useCallback((news: NewsOfStock) => change(news.id, afterShare), [change]);

  return { newsList, read, handleLikePost, handleShareSuccess };
};
