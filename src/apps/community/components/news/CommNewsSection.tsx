import { useCallback, useRef, useState } from 'react';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { Box, FlatList, InView, SCREEN_PADDING_HORIZONTAL, Text, WPlaceholder } from '@/libs/ui';
import { useEnabledCommunityFeature, useImpression } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { fetchDiscourseNewTopics, newsIdOf, type News } from '../../api/forum/news';
import { impressionOf } from '../../logic/newsEvents';
import { useForumList } from '../../logic/useForumList';
import { CommNewsItem } from './CommNewsItem';

const SHOWN = 5;
/** Seen to here, the section counts as seen. */
const FOURTH = 3;
const VIEW = { minimumViewTime: 100, itemVisiblePercentThreshold: 50 };

/** Tells once the section has been in sight for a while. */
const useNewsSeen = (news: readonly News[], section: string) => {
  const logEvent = useLogEvent();
  const see = useImpression({ isInView: false, isFourthSeen: false }, () =>
    logEvent('news_impression', { list_news: impressionOf(news), section }),
  );
  const setIsInView = useCallback((isInView: boolean) => see({ isInView }), [see]);
  const wasFourthSeen = useRef(false);
  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: { index?: number | null }[] }) => {
      const isFourthSeen = viewableItems.some(({ index }) => index === FOURTH);
      // Other cards come and go beside it: that is still the same look.
      if (isFourthSeen === wasFourthSeen.current) return;
      wasFourthSeen.current = isFourthSeen;
      see({ isFourthSeen });
    },
    [see],
  );
  return { setIsInView, onViewableItemsChanged };
};

const Latest = ({ section, categoryId }: { section: string; categoryId?: number }) => {
  const { t } = useTranslation();
  const { rows, state } = useForumList((page) => fetchDiscourseNewTopics(page, categoryId), newsIdOf);
  const [news, setNews] = useState<readonly News[]>([]);
  const [seen, setSeen] = useState(rows);
  if (rows !== seen) {
    setSeen(rows);
    if (rows?.length) setNews(rows.slice(0, SHOWN));
  }
  const { setIsInView, onViewableItemsChanged } = useNewsSeen(news, section);
  if (news.length === 0 && state !== 'loading') return null;
  return (
    <Box marginTop={32}>
      <Text
        role="heading"
        bold
        size={16}
        lineHeight={24}
        marginBottom={12}
        marginLeft={SCREEN_PADDING_HORIZONTAL}
      >
        {t('comm_news_home.latest')}
      </Text>
      {news.length === 0 ? (
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <WPlaceholder height={320} radius={16} />
        </Box>
      ) : (
        <InView onChange={setIsInView}>
          <FlatList<News>
            horizontal
            showsHorizontalScrollIndicator={false}
            data={[...news]}
            keyExtractor={({ topic }: News) => String(topic.id)}
            renderItem={({ item }: { item: News }) => <CommNewsItem simplify data={item} />}
            contentContainerStyle={{ gap: 12, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
            viewabilityConfig={VIEW}
            onViewableItemsChanged={onViewableItemsChanged}
          />
        </InView>
      )}
    </Box>
  );
};

/** The latest news, side by side, while the customer sees the community. */
export const CommNewsSection = ({ section = 'home' }: { section?: string }) => {
  const { isEnabledCommunity } = useEnabledCommunityFeature();
  const categoryId = useAppSelector((state) => state.discourse.selectedCategory?.id);
  const username = useAppSelector((state) => state.discourse.user?.username);
  if (!isEnabledCommunity) return null;
  // Another category, or another member with other likes, is another list.
  return <Latest key={`${categoryId} ${username}`} section={section} categoryId={categoryId} />;
};
