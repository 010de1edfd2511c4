import { useRef } from 'react';
import { useCursorList, type CursorPage } from '@/core/hooks';

interface ListOptions {
  isReadOnce?: boolean;
  /** Hears that a page could not be read. As long as there is none, the list says so itself. */
  onFailure?: (error: unknown) => void;
}

/** A list of the forum, whose pages have numbers. `idOf` stays the same function. */
export const useForumList = <Entry>(
  read: (page: number) => Promise<CursorPage<Entry>>,
  idOf: (entry: Entry) => number,
  { onFailure, ...options }: ListOptions = {},
) => {
  const isRead = useRef(false);
  return useCursorList(
    async (page) => {
      try {
        const answer = await read(Number(page ?? 0));
        isRead.current = true;
        return answer;
      } catch (error) {
        if (isRead.current) onFailure?.(error);
        return undefined;
      }
    },
    { ...options, idOf },
  );
};
