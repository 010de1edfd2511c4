import { useEffect, useState } from 'react';
import { LIMIT_TO_CREATE_WATCH_LIST } from '@/core/constants/stock';
import { useFocusedRead } from '@/core/hooks';
import { inOrder, useWatchList, watchListsIn, type WatchListCategory } from '@/core/stock';
import { showFailure } from '@/core/toast';
import { logEvent } from '@/core/tracking';

/** All of the customer's lists, which the customer puts in order. */
export const useWatchLists = () => {
  const { getWatchListCategories, updateWatchListCategoriesOrder } = useWatchList();
  const { data, ...reading } = useFocusedRead(async () => {
    const { data: answer } = await getWatchListCategories({
      variables: { limit: LIMIT_TO_CREATE_WATCH_LIST, skip: 0 },
    });
    const lists = watchListsIn(answer);
    return lists && inOrder(lists);
  });
  // The new order shows before the server has it, until the lists are read again.
  const [moved, setMoved] = useState<{ of: typeof data; lists: WatchListCategory[] }>();
  const lists = (moved?.of === data ? moved?.lists : data) ?? [];

  const count = data?.length;
  useEffect(() => {
    if (count !== undefined) logEvent('stock_visit_watchlist_page', { number_of_watch_list: count });
  }, [count]);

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
