import { useState } from 'react';
import { makeReactToPost } from '../api/forum/news';

interface Liked {
  id: number;
  isTopic?: boolean;
  isLiked?: boolean;
  count?: number;
}

/** Shows a like at once. What the forum says later takes its place, as does another post: lists use their rows again. */
export const useLike = ({ id, isTopic = false, isLiked = false, count = 0 }: Liked) => {
  const [known, setKnown] = useState({ id, isLiked, count });
  const [shown, setShown] = useState({ isLiked, count });
  if (known.id !== id || known.isLiked !== isLiked || known.count !== count) {
    setKnown({ id, isLiked, count });
    setShown({ isLiked, count });
  }
  const toggle = () => {
    const type = shown.isLiked ? 'unlike' : 'like';
    makeReactToPost({ id, isTopic, type }).catch(() => undefined);
    setShown({ isLiked: !shown.isLiked, count: shown.count + (shown.isLiked ? -1 : 1) });
  };
  return { ...shown, toggle };
};
