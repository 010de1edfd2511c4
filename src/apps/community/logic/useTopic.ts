import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { fetchMoreComments, fetchTopicDetail, POSTS } from '../api/forum/news';
import type { CommunityPost } from '../api/forum/records';

/** A post with its comments, which are read as the customer scrolls. */
export const useTopic = (topicId: number) => {
  /** Those that came later, and what the customer has written here. */
  const [others, setOthers] = useState<readonly CommunityPost[]>([]);

  /** Their likes and answers change, too. */
  const renewOthers = async () => {
    const ids = others.map(({ id }) => id);
    const starts = ids.flatMap((_, index) => (index % POSTS === 0 ? index : []));
    const pages = await Promise.all(starts.map((start) => fetchMoreComments(topicId, ids.slice(start))));
    const renewed = new Map(pages.flat().map((post) => [post.id, post]));
    setOthers((shown) => shown.map((post) => renewed.get(post.id) ?? post));
  };
  const [isMoreUnread, setIsMoreUnread] = useState(false);
  const { data: topicDetail, ...read } = useFocusedRead(async () => {
    setIsMoreUnread(false);
    void renewOthers().catch(() => undefined);
    return fetchTopicDetail(topicId).catch(() => undefined);
  });
  const [loadingMore, setLoadingMore] = useState(false);

  const first = topicDetail?.replies ?? [];
  const firstIds = new Set(first.map(({ id }) => id));
  const stream = topicDetail?.post_stream.stream ?? [];
  const places = new Map(stream.map((id, place) => [id, place]));
  const placeOf = ({ id }: CommunityPost) => places.get(id) ?? stream.length;
  const comments = [...first, ...others.filter(({ id }) => !firstIds.has(id))].toSorted(
    (one, other) => placeOf(one) - placeOf(other),
  );
  const shownIds = new Set(comments.map(({ id }) => id));
  const remaining = stream.slice(1).filter((id) => !shownIds.has(id));

  const loadMore = async () => {
    if (loadingMore || remaining.length === 0) return;
    setLoadingMore(true);
    const more = await fetchMoreComments(topicId, remaining).catch(() => []);
    setOthers((shown) => [...shown, ...more]);
    setIsMoreUnread(more.length === 0);
    setLoadingMore(false);
  };
  const addComment = (comment: CommunityPost) => setOthers((shown) => [...shown, comment]);

  return { topicDetail, comments, loadingMore, isMoreUnread, loadMore, addComment, ...read };
};

export type Topic = ReturnType<typeof useTopic>;
