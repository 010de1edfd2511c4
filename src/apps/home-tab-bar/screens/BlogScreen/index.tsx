import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BLOG_URL, BLOG_URL_QUERY_PARAMS } from '@/core/constants';
import { useRouteParams } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import { useLogReadVisit } from '@/core/tracking';
import { Box, NavigationBar } from '@/libs/ui';
import { WebPage } from '@/screens/WebViewScreen/WebPage';

const ID = 'blog_screen';

/** An article of our blog; the blog itself when none is named. */
export const BlogScreen = () => {
  const slug = useRouteParams('BlogScreen')?.slug ?? '';
  const logReadVisit = useLogReadVisit();
  useFocusEffect(useCallback(() => void logReadVisit(), [logReadVisit]));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title="Blog" testIDScreen={ID} />
      <WebPage url={`${BLOG_URL}/${slug}${BLOG_URL_QUERY_PARAMS}`} testIDScreen={ID} />
    </Box>
  );
};
