import { useMemo } from 'react';
import { useCursorList, type CursorPage } from '@/core/hooks';

type ListOptions = NonNullable<Parameters<typeof useCursorList>[1]> & {
  /** Hears that a page could not be read. */
  onFailure?: (error: unknown) => void;
};

/** A list of the forum, whose pages have numbers. `idOf` stays the same function. */
export const useForumList = <Entry>(
  read: (page: number) => Promise<CursorPage<Entry>>,
  idOf: (entry: Entry) => number,
  { onFailure, ...options }: ListOptions = {},
) => {
  const pages = useCursorList(
    (page) => read(Number(page ?? 0)).catch((error: unknown) => void onFailure?.(error)),
    options,
  );
  // What is new moves the others on, so that one may stand on two pages.
  const rows = useMemo(() => {
    const byId = new Map<number, Entry>();
    for (const entry of pages.rows ?? []) if (!byId.has(idOf(entry))) byId.set(idOf(entry), entry);
    return pages.rows && [...byId.values()];
  }, [pages.rows, idOf]);
  return { ...pages, rows };
};
