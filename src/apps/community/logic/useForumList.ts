import { useCursorList, type CursorPage } from '@/core/hooks';

/** A list of the forum, whose pages have numbers. */
export const useForumList = <Entry>(
  read: (page: number) => Promise<CursorPage<Entry>>,
  options?: Parameters<typeof useCursorList>[1],
) => useCursorList((page) => read(Number(page ?? 0)).catch(() => undefined), options);
