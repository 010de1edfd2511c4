/*
 * Shows the news of one feed tab as an endless list. The order of the news comes from the `read`
 * function passed in, `useForumList` collects its pages, and each page read may be reported as an
 * impression. The list also reacts to two things from outside: coming back to the screen refreshes
 * the ages on the posts, and a press on the bottom tab scrolls to the top.
 */
import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { useReturning, type CursorPage } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box, FlashList, usePagedList } from '@/libs/ui';
import { newsIdOf, type News } from '../../api/forum/news';
import { CommNewsItem } from '../../components/news/CommNewsItem';
import { impressionOf } from '../../logic/newsEvents';
import { useForumList } from '../../logic/useForumList';

const Gap = () => <Box height={8} backgroundColor={themeColors.surfacePrimary} />;

interface NewsTabProps {
  read: (page: number, categoryId?: number) => Promise<CursorPage<News>>;
  categoryId?: number;
  /** The customer looks at this one of the tabs. */
  isShown: boolean;
}

/** The news in one order. */
export const NewsTab = ({ read, categoryId, isShown }: NewsTabProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const list = useRef<FlashListRef<News>>(null);
  const pages = useForumList(
    async (page) => {
      const answer = await read(page, categoryId);
      // The nodes may be absent, hence the empty list. The first post stands for the page: without
      // `posters` on it nothing is logged. The answer itself goes back unchanged.
      const news = answer.nodes ?? [];
      if (news[0]?.topic.posters)
        logEvent('news_impression', { list_news: impressionOf(news), section: 'news_home' });
      return answer;
    },
    newsIdOf,
    { isReadOnce: true },
  );
  const props = usePagedList({
    pages,
    what: t('comm_news_home.posts'),
    emptyMessage: t('comm_news_home.history_empty'),
    testIDScreen: 'comm_feed_screen',
  });

  // The number has no meaning of its own. Its change reaches the list as `extraData` and makes the
  // rows render again although `data` is the same.
  const [visit, setVisit] = useState(0);
  useReturning(() => setVisit((last) => last + 1));
  const navigation = useNavigation();
  useEffect(() => {
    // Both tabs can be mounted and listening at once, so the hidden one must ignore the press and
    // keep its place.
    const goUp = () => (isShown ? list.current?.scrollToOffset({ offset: 0, animated: true }) : undefined);
    // `addListener` returns its own unsubscribe function, which the effect passes on as cleanup. A
    // change of `isShown` therefore swaps the old listener for one that knows the new value.
    return navigation.addListener('tabPress' as never, goUp);
  }, [navigation, isShown]);

  return (
    <FlashList<News>
      {...props}
      ref={list}
      // Its age stands on each post.
      extraData={visit}
      automaticallyAdjustKeyboardInsets
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{ paddingBottom: 100 }}
      data={pages.rows}
      keyExtractor={(news) => String(newsIdOf(news))}
      renderItem={({ item }) => <CommNewsItem data={item} />}
    />
  );
};
