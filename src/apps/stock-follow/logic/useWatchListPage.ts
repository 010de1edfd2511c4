import { useEffect, useState } from 'react';
import { useFocusedRead, useSending } from '@/core/hooks';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { useWatchList } from '@/core/stock';
import { tx } from '@/core/texts';
import { showFailure, showToast } from '@/core/toast';
import { logEvent } from '@/core/tracking';

/** One watch list, its new name, and its end. */
export const useWatchListPage = () => {
  const {
    watchListId,
    name: firstName,
    fromScreen,
    numberOfCategories,
  } = useRouteParams('STWatchListDetailScreen');
  const { getWatchListById, deleteWatchListCategory } = useWatchList();
  const [newName, setNewName] = useState<string>();
  const { data: list, ...reading } = useFocusedRead(async () => {
    const { data } = await getWatchListById({ variables: { id: watchListId } });
    return data?.watch_list_category?.category;
  });
  const name = newName ?? list?.name ?? firstName;
  const order = list?.order ?? 0;

  useEffect(() => {
    if (list)
      logEvent('stock_visit_watchlist_detail', {
        from_screen: fromScreen,
        watchlist_id: list.id,
        watchlist_name: list.name,
        watchlist_order: list.order,
        number_of_stock: list.stocks?.length ?? 0,
      });
  }, [list, fromScreen]);

  const [remove, isRemoving] = useSending(async () => {
    logEvent('stock_delete_watchlist', {
      watchlist_id: watchListId,
      watchlist_name: name,
      watchlist_order: order,
    });
    const answer = await deleteWatchListCategory({ id: watchListId }).catch(showFailure);
    if (!answer) return;
    const { status, error_message } = answer.data?.delete_watch_list_category ?? {};
    if (status !== 'success') return showToast(tx(error_message ?? 'common.error'));
    // Without lists there is nothing to go back to.
    return numberOfCategories !== undefined && numberOfCategories <= 1
      ? () => navigate('STPortfolioScreen')
      : goBack;
  });

  return {
    watchListId,
    name,
    order,
    stocks: list?.stocks ?? [],
    ...reading,
    rename: (renamed: string) => {
      logEvent('stock_edit_watchlist_name', { watchlist_id: watchListId, watchlist_order: order });
      setNewName(renamed);
    },
    remove,
    isRemoving,
  };
};
