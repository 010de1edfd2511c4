import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { fetchMoreComments, fetchTopicDetail } from '../api/forum/news';
import type { CommunityPost } from '../api/forum/records';

/** A post with its comments, which are read as the customer scrolls. */
export const useTopic = (topicId: number) => {
  const { data: topic, ...read } = useFocusedRead(() => fetchTopicDetail(topicId).catch(() => undefined));
  /** Those that came later, and what the customer has written here. */
  const [others, setOthers] = useState<readonly CommunityPost[]>([]);
  const [loadingMore, setLoadingMore] = useState(false);

  const first = topic?.replies ?? [];
  const firstIds = new Set(first.map(({ id }) => id));
  const comments = [...first, ...others.filter(({ id }) => !firstIds.has(id))];
  const shownIds = new Set(comments.map(({ id }) => id));
  const remaining = (topic?.post_stream.stream ?? []).slice(1).filter((id) => !shownIds.has(id));

  const loadMore = async () => {
    if (loadingMore || remaining.length === 0) return;
    setLoadingMore(true);
    // What could not be read is asked for again at the next end of the list.
    const more = await fetchMoreComments(topicId, remaining).catch(() => []);
    setOthers((shown) => [...shown, ...more]);
    setLoadingMore(false);
  };
  const addComment = (comment: CommunityPost) => setOthers((shown) => [...shown, comment]);

  return { topic, comments, loadingMore, loadMore, addComment, ...read };
};

export type Topic = ReturnType<typeof useTopic>;
