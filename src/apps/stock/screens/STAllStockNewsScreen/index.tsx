import { useCallback } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import {
  Box,
  FlashList,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  STHeader,
  STSafeAreaView,
  WListState,
  WNextPage,
} from '@/libs/ui';
import type { StockNews } from '../../api/news';
import { Separator } from '../../components/home/STNewsHeader';
import { STBlogSkeleton } from '../../components/home/skeletons';
import { STNewsPost } from '../../components/home/STNewsPost';
import { openNews } from '../../logic/openStock';
import { useNewsFeed, useNewsPages } from '../../logic/useNewsFeed';

const FROM = 'STStockDetailScreen';
const PAGE_SIZE = 10;
/** There is one list here. */
const ALL = '';

/** All news about one stock. */
export const STAllStockNewsScreen = () => {
  const { t } = useTranslation();
  const { stock } = useRouteParams('STAllStockNewsScreen');
  const { stockNews, getNewsPost, handleLikePost, handleSharePostSuccess } = useNewsFeed(FROM, stock.id);
  const like = useCallback((news: StockNews) => void handleLikePost(ALL, news), [handleLikePost]);
  const share = useCallback((news: StockNews) => handleSharePostSuccess(ALL, news), [handleSharePostSuccess]);
  const news = stockNews[ALL];
  const { state, isRefreshing, retry, refresh, readMore, nextPage } = useNewsPages({
    news,
    getPage: (offset, limit = PAGE_SIZE) => getNewsPost(ALL, offset, limit),
  });
  const renderItem = useCallback(
    ({ item }: { item: StockNews }) => (
      <STNewsPost
        newsItem={item}
        fromScreen={FROM}
        onPress={openNews}
        onPressLike={like}
        onShareSuccess={share}
      />
    ),
    [like, share],
  );
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <STHeader
        backId="back"
        title={t('stock.stock_news.news_of_stock_label', { stockCode: stock.code })}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingBottom={12}
      />
      <FlashList<StockNews>
        data={news?.newsList}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={Separator}
        ListEmptyComponent={
          <WListState
            state={state}
            onRetry={retry}
            placeholder={<STBlogSkeleton numberOfPost={2} />}
            testIDScreen="stock_news"
          />
        }
        ListFooterComponent={
          <Box minHeight={80}>
            <WNextPage pages={nextPage} testIDScreen="stock_news" />
          </Box>
        }
        showsVerticalScrollIndicator={false}
        onEndReached={readMore}
        onEndReachedThreshold={0.5}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      />
    </STSafeAreaView>
  );
};
