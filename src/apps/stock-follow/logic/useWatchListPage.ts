import { useEffect, useState } from 'react';
import { useFocusedRead, useSending } from '@/core/hooks';
import { closeShowing, navigate, useRouteParams } from '@/core/navigation';
import { useWatchList } from '@/core/stock';
import { tx } from '@/core/texts';
import { showFailure, showToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';

/** One watch list, its new name, and its end. */
export const useWatchListPage = () => {
  const logEvent = useLogEvent();
  const {
    watchListId,
    name: firstName,
    fromScreen,
    numberOfCategories,
  } = useRouteParams('STWatchListDetailScreen');
  const { getWatchListById, deleteWatchListCategory } = useWatchList();
  const [renamed, setRenamed] = useState<{ from?: string | null; to: string }>();
  const { data: list, ...reading } = useFocusedRead(async () => {
    const { data } = await getWatchListById({ variables: { id: watchListId } });
    return data?.watch_list_category?.category;
  });
  // Once the server tells another name, that one counts: the list may have been renamed elsewhere, too.
  if (renamed && renamed.from !== list?.name) setRenamed(undefined);
  const newName = renamed?.to;
  const name = newName ?? list?.name ?? firstName;
  const order = list?.order ?? 0;

  useEffect(() => {
    if (list)
      logEvent('stock_visit_watchlist_detail', {
        from_screen: fromScreen,
        watchlist_id: list.id,
        watchlist_name: newName ?? list.name,
        watchlist_order: list.order,
        number_of_stock: list.stocks?.length ?? 0,
      });
  }, [list, newName, fromScreen, logEvent]);

  /** The server has told that there is no such list. */
  const isGone = async () => {
    const { data } = await getWatchListById({ variables: { id: watchListId } });
    return data?.watch_list_category?.category === null;
  };

  const [remove, isRemoving] = useSending(async () => {
    logEvent('stock_delete_watchlist', {
      watchlist_id: watchListId,
      watchlist_name: name,
      watchlist_order: order,
    });
    let refusal: unknown;
    const answer = await deleteWatchListCategory({ id: watchListId }).catch((error: unknown) => {
      refusal = error;
    });
    const { status, error_message } = answer?.data?.delete_watch_list_category ?? {};
    // The answer to an earlier try may have been lost.
    if (status !== 'success' && !(await isGone()))
      return answer ? showToast(tx(error_message ?? 'common.error')) : showFailure(refusal);
    // Without lists there is nothing to go back to.
    return numberOfCategories !== undefined && numberOfCategories <= 1
      ? () => navigate('STPortfolioScreen')
      : () => closeShowing('STWatchListDetailScreen', (shown) => shown.watchListId === watchListId);
  });

  return {
    watchListId,
    name,
    order,
    stocks: list?.stocks ?? [],
    ...reading,
    rename: (to: string) => {
      logEvent('stock_edit_watchlist_name', { watchlist_id: watchListId, watchlist_order: order });
      setRenamed({ from: list?.name, to });
    },
    remove,
    isRemoving,
  };
};
