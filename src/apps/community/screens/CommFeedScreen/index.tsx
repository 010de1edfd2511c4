/*
 * Puts the feed together: the header, a tab bar with the categories under it, and swipeable pages
 * with one news list per tab. `index` is the state shared by the tab bar and the pages, so a tap
 * and a swipe end in the same place. The chosen category and the member come from the store and
 * decide when the lists start over.
 */
import { useEffect, useState } from 'react';
import { useVisits } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { Box, SwipePages, TypingPage, WTabBar } from '@/libs/ui';
import { fetchUnreadNotification } from '../../api/forum/account';
import { fetchDiscourseNewTopics, fetchDiscourseTopics } from '../../api/forum/news';
import { CategoryList } from './CategoryList';
import { FeedHeader } from './FeedHeader';
import { NewsTab } from './NewsTab';

/**
 * The position in this array is the tab index: `index`, `opened` and `place` all refer to it. The
 * first entry is the one shown at the start.
 */
const TABS = [
  { key: 'new', title: 'comm_news_home.new', read: fetchDiscourseNewTopics },
  { key: 'trending', title: 'comm_news_home.trending', read: fetchDiscourseTopics },
] as const;

/**
 * Neither the result nor a failure is used here, so a count that can't be read does not disturb
 * the feed.
 */
const countUnread = () => void fetchUnreadNotification().catch(() => undefined);

/** Whoever comes for the first time is introduced. */
const useFirstVisit = () => {
  const logEvent = useLogEvent();
  const isKnown = useAppSelector((state) => state.appSetting.isSeenCommunityOnboarding);
  const begin = useLatest(() => {
    if (!isKnown) navigate('CommOnboardingScreen');
    logEvent('news_view_home');
  });
  // The effect depends on the holder and not on `isKnown`, so finishing the introduction does not
  // run it again and log a second view.
  useEffect(() => begin.current(), [begin]);
};

/** What moves the markets, and what our customers say about it. */
export const CommFeedScreen = () => {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  // Tabs visited so far. An unvisited tab stays an empty box and reads nothing; a visited one
  // stays mounted and keeps its scroll position. Another category does not clear this, so the
  // visited tabs all start their new lists.
  const [opened, setOpened] = useState([0]);
  // Setting state during rendering makes React render again at once, before the children. The test
  // ends the loop: with [0] and index 1 it becomes [0, 1], and going back to 0 changes nothing.
  if (!opened.includes(index)) setOpened([...opened, index]);
  const categoryId = useAppSelector((state) => state.discourse.selectedCategory?.id);
  const username = useAppSelector((state) => state.discourse.user?.username);
  useFirstVisit();
  useVisits(countUnread);
  return (
    <TypingPage>
      <FeedHeader />
      <WTabBar
        roundedWrapper={false}
        tabStyle={{ paddingVertical: 8 }}
        activeTabStyle={{ borderBottomWidth: 2, borderColor: themeColors.primary100 }}
        navigationState={{ index, routes: TABS.map(({ key, title }) => ({ key, title: t(title) })) }}
        setIndex={setIndex}
        bottom={<CategoryList />}
        testIDScreen="comm_feed_screen"
      />
      <SwipePages index={index} onChangeIndex={setIndex}>
        {TABS.map(({ key, read }, place) => (
          <Box key={key} flex={1}>
            {opened.includes(place) ? (
              // Another category, or another member, is another list.
              <NewsTab
                key={`${categoryId} ${username}`}
                read={read}
                categoryId={categoryId}
                isShown={index === place}
              />
            ) : null}
          </Box>
        ))}
      </SwipePages>
    </TypingPage>
  );
};
