import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { CaretDoubleUpIcon } from 'phosphor-react-native/src/icons/CaretDoubleUp';
import { memo, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { visitAgain } from '@/core/reading';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Center, FlashList, RefreshControl, STText, TouchArea, WListState, WNextPage } from '@/libs/ui';
import { FOR_YOU, type HeldNews, type StockNews, type useStockNews } from '../../api/news';
import { openNews, openStock } from '../../logic/openStock';
import type { Feeds } from '../../logic/useFeedScroll';
import { useNewsPages } from '../../logic/useNewsFeed';
import { Separator, STNewsHeader } from './STNewsHeader';
import { STBlogSkeleton } from './skeletons';
import { STNewsPost } from './STNewsPost';

const FROM = 'STHomeScreen';
const openStockPage = openStock(FROM);

/** A piece of news counts as read when all of it has been on the screen for so long, in ms. */
const READ = { itemVisiblePercentThreshold: 100, minimumViewTime: 3000 };

export interface STNewsListProps {
  route: { key: string; title: string };
  isFocused: boolean;
  news?: HeldNews;
  getNewsPost: ReturnType<typeof useStockNews>['getNewsPost'];
  onPressLike: (key: string, news: StockNews) => void;
  onShareSuccess: (key: string, news: StockNews) => void;
  feeds: Feeds;
  /** Of what lies over the list's start. */
  topHeight: number;
}

interface EndProps {
  /** Nothing at the end of the news. */
  nextPage?: ReturnType<typeof useNewsPages>['nextPage'];
  onScrollToTop: () => void;
}

const End = ({ nextPage, onScrollToTop }: EndProps) => {
  const { t } = useTranslation();
  return (
    <Center
      minHeight={160}
      paddingVertical={32}
      gap={8}
      backgroundColor={themeColors.sectionHeaderBackground}
    >
      {nextPage ? (
        <WNextPage pages={nextPage} testIDScreen="stock_home" />
      ) : (
        <>
          <STText color={themeColors.text60}>{t('stock.homepage.read_all_news')}</STText>
          <TouchArea
            accessibilityLabel="scroll-to-top"
            flexDirection="row"
            alignItems="center"
            gap={4}
            onPress={onScrollToTop}
          >
            <STText semiBold color={themeColors.primary100}>
              {t('stock.homepage.see_new_news')}
            </STText>
            <CaretDoubleUpIcon size={14} color={themeColors.primary100} />
          </TouchArea>
        </>
      )}
    </Center>
  );
};

/** Reports hear which news were read, but of none that lie under another tab or screen. */
const useReadNews = (title: string, isFocused: boolean) => {
  const logEvent = useLogEvent();
  const list = useRef<FlashListRef<StockNews>>(null);
  const isInFront = useRef(false);
  const isUntold = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isInFront.current = isFocused;
      if (isFocused && isUntold.current) {
        isUntold.current = false;
        // The list names what it shows only once.
        list.current?.recomputeViewableItems();
      }
      return () => {
        isInFront.current = false;
      };
    }, [isFocused]),
  );
  const [tellRead] = useState(() => ({ viewableItems }: { viewableItems: { index?: number | null }[] }) => {
    if (!isInFront.current) {
      isUntold.current = true;
      return;
    }
    viewableItems.forEach(({ index }) =>
      logEvent('stock_scroll_marketnews_category', { category_name: title, item_order: (index ?? 0) + 1 }),
    );
  });
  const watch = useCallback((shown: FlashListRef<StockNews> | null) => {
    list.current = shown;
  }, []);
  return { watch, tellRead };
};

/** The news of one tab of the stock home. */
export const STNewsList = memo((props: STNewsListProps) => {
  const { route, isFocused, news, feeds, topHeight, getNewsPost, onPressLike, onShareSuccess } = props;
  const { key, title } = route;
  const { state, isRefreshing, retry, refresh, readMore, nextPage } = useNewsPages({
    news,
    isFocused,
    getPage: (offset, limit) => getNewsPost(key, offset, limit),
  });
  const [register, follow] = useMemo(() => [feeds.register(key), feeds.follow(key)], [feeds, key]);
  const isReady = state !== 'loading';
  useEffect(() => {
    if (isFocused) feeds.bringToFront(key);
  }, [isFocused, isReady, feeds, key]);

  const { watch, tellRead } = useReadNews(title, isFocused);
  const hold = useCallback(
    (shown: FlashListRef<StockNews> | null) => {
      watch(shown);
      register(shown);
    },
    [watch, register],
  );
  const refreshAll = () => {
    refresh();
    // What stands above the news is asked for on visits.
    visitAgain();
  };
  const like = useCallback((liked: StockNews) => onPressLike(key, liked), [key, onPressLike]);
  const share = useCallback((shared: StockNews) => onShareSuccess(key, shared), [key, onShareSuccess]);
  const renderItem = useCallback(
    ({ item }: { item: StockNews }) => (
      <STNewsPost
        newsItem={item}
        fromScreen={FROM}
        onPress={openNews}
        onPressStockLabel={openStockPage}
        onPressLike={like}
        onShareSuccess={share}
      />
    ),
    [like, share],
  );

  const rows = news?.newsList;
  return (
    <FlashList
      ref={hold}
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={<STNewsHeader isForYou={key === FOR_YOU} refreshing={isRefreshing} />}
      ListEmptyComponent={
        <WListState
          state={state}
          onRetry={retry}
          placeholder={<STBlogSkeleton numberOfPost={2} />}
          minHeight={480}
          paddingTop={state === 'failed' ? 24 : 0}
          backgroundColor={themeColors.background700}
          testIDScreen="stock_home"
        />
      }
      ListFooterComponent={
        rows?.length ? (
          <End nextPage={news?.hasNext ? nextPage : undefined} onScrollToTop={feeds.toStart} />
        ) : undefined
      }
      contentContainerStyle={{ paddingTop: topHeight }}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      onEndReached={readMore}
      onEndReachedThreshold={0.5}
      viewabilityConfig={READ}
      onViewableItemsChanged={tellRead}
      refreshControl={
        <RefreshControl refreshing={isRefreshing} onRefresh={refreshAll} progressViewOffset={topHeight} />
      }
    />
  );
});
