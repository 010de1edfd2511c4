import { useCallback } from 'react';
import { useLogEvent } from '@/core/tracking';

const plainEvent = (name: string) => () => {
  const logEvent = useLogEvent();
  return useCallback(() => logEvent(name), [logEvent]);
};

export const useLogVisitHomepage = plainEvent('visit_homepage');
export const useLogViewArticleSupport = plainEvent('view_article_support');
