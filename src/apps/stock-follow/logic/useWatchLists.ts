import { useEffect, useState } from 'react';
import { LIMIT_TO_CREATE_WATCH_LIST } from '@/core/constants/stock';
import { readWholeList, useFocusedRead } from '@/core/hooks';
import { inOrder, useWatchList, watchListsIn, type WatchListCategory } from '@/core/stock';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';

/** All of the customer's lists, which the customer puts in order. */
export const useWatchLists = () => {
  const logEvent = useLogEvent();
  const { getWatchListCategories, updateWatchListCategoriesOrder } = useWatchList();
  const { data, ...reading } = useFocusedRead(async () => {
    const lists = await readWholeList(async (after) => {
      const skip = Number(after ?? 0);
      const { data: answer } = await getWatchListCategories({
        variables: { limit: LIMIT_TO_CREATE_WATCH_LIST, skip },
      });
      const nodes = watchListsIn(answer);
      if (!nodes) return undefined;
      const end_cursor = String(skip + nodes.length);
      return { nodes, page_info: { end_cursor, has_next_page: answer?.watch_list_categories?.has_next } };
    });
    return lists && inOrder(lists);
  });
  // The new order shows before the server has it, until the lists are read again.
  const [moved, setMoved] = useState<{ of: typeof data; lists: WatchListCategory[] }>();
  const shown = moved && moved.of === data ? moved.lists : data;
  const lists = shown ?? [];

  useEffect(() => {
    if (shown) logEvent('stock_visit_watchlist_page', { number_of_watch_list: shown.length });
  }, [shown, logEvent]);

  const reorder = async (next: WatchListCategory[]) => {
    logEvent('stock_drag_and_drop_a_watchlist');
    if (next.every(({ id }, index) => id === lists[index]?.id)) return;
    setMoved({ of: data, lists: next });
    const watch_list_ids = next.map(({ id }) => id);
    const answer = await updateWatchListCategoriesOrder({ variables: { watch_list_ids } }).catch(showFailure);
    if (!answer) void reading.refresh();
  };
  return { lists, ...reading, reorder };
};
