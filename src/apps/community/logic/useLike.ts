import { useState } from 'react';
import { makeReactToPost } from '../api/forum/news';

interface Liked {
  /** The topic or post as the forum has told it. */
  record: object;
  id: number;
  isTopic?: boolean;
  isLiked?: boolean;
  count?: number;
}

interface Shown {
  isLiked: boolean;
  count: number;
}

/** What was pressed since the forum told a record: a list that scrolls uses its rows again, for other posts. */
const pressed = new WeakMap<object, Shown>();

/** Shows a like at once. What the forum says later takes its place. */
export const useLike = ({ record, id, isTopic = false, isLiked = false, count = 0 }: Liked) => {
  const told = () => pressed.get(record) ?? { isLiked, count };
  const [known, setKnown] = useState({ id, isLiked, count });
  const [shown, setShown] = useState(told);
  if (known.id !== id || known.isLiked !== isLiked || known.count !== count) {
    setKnown({ id, isLiked, count });
    setShown(told);
  }
  const toggle = () => {
    const type = shown.isLiked ? 'unlike' : 'like';
    makeReactToPost({ id, isTopic, type }).catch(() => undefined);
    const next = { isLiked: !shown.isLiked, count: shown.count + (shown.isLiked ? -1 : 1) };
    pressed.set(record, next);
    setShown(next);
  };
  return { ...shown, toggle };
};
