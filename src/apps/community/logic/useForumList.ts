import { useMemo, useRef } from 'react';
import { useCursorList, type CursorPage } from '@/core/hooks';

type ListOptions = NonNullable<Parameters<typeof useCursorList>[1]> & {
  /** Hears that a page could not be read. As long as there is none, the list says so itself. */
  onFailure?: (error: unknown) => void;
};

/** A list of the forum, whose pages have numbers. `idOf` stays the same function. */
export const useForumList = <Entry>(
  read: (page: number) => Promise<CursorPage<Entry>>,
  idOf: (entry: Entry) => number,
  { onFailure, ...options }: ListOptions = {},
) => {
  const isRead = useRef(false);
  const pages = useCursorList(async (page) => {
    try {
      const answer = await read(Number(page ?? 0));
      isRead.current = true;
      return answer;
    } catch (error) {
      if (isRead.current) onFailure?.(error);
      return undefined;
    }
  }, options);
  // What is new moves the others on, so that one may stand on two pages.
  const rows = useMemo(() => {
    const byId = new Map<number, Entry>();
    for (const entry of pages.rows ?? []) if (!byId.has(idOf(entry))) byId.set(idOf(entry), entry);
    return pages.rows && [...byId.values()];
  }, [pages.rows, idOf]);
  return { ...pages, rows };
};
