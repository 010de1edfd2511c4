import { useCallback, useState } from 'react';
import { useFocusedRead, useSending } from '@/core/hooks';
import { goBack, useRouteParams } from '@/core/navigation';
import { useStockList, useWatchList } from '@/core/stock';
import { tx } from '@/core/texts';
import { showFailure, showToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';

interface Named {
  id: string;
  code?: string | null;
}

const codesOf = (stocks: readonly Named[]) => stocks.map(({ code }) => code).join(',');

/** All stocks, those of the list first, with the marks of those that it is to hold. */
export const useChosenStocks = () => {
  const logEvent = useLogEvent();
  const { watchListId, isUpdateWatchList } = useRouteParams('STAddStockToWatchListScreen');
  const [getStockList] = useStockList();
  const { getWatchListById, updateWatchListCategory } = useWatchList();
  /** What the customer has marked or unmarked stands, whatever the list holds when it is read again. */
  const [marks, setMarks] = useState<ReadonlyMap<string, boolean>>(new Map());

  const { data, ...reading } = useFocusedRead(async () => {
    const [listed, answer] = await Promise.all([
      getStockList('HOSE'),
      isUpdateWatchList ? getWatchListById({ variables: { id: watchListId } }) : undefined,
    ]);
    const list = answer?.data?.watch_list_category?.category;
    // A choice that began without the list's own stocks would take them off.
    if (!listed.length || (isUpdateWatchList && !list)) return undefined;
    const present = list?.stocks ?? [];
    const others = listed.flatMap(({ id, ...stock }) =>
      id && !present.some((known) => known.id === id) ? [{ ...stock, id }] : [],
    );
    return { list, present, stocks: [...present, ...others] };
  });
  const { list, present = [], stocks = [] } = data ?? {};
  const initial = new Set(present.map(({ id }) => id));
  const isChosen = (id: string) => marks.get(id) ?? initial.has(id);
  const latest = useLatest(initial);

  const toggle = useCallback(
    ({ id }: Named) =>
      setMarks((known) => new Map(known).set(id, !(known.get(id) ?? latest.current.has(id)))),
    [latest],
  );

  const [save, isSaving] = useSending(async () => {
    if (!data) return;
    const chosen = stocks.filter(({ id }) => isChosen(id));
    const variables = { watch_list_id: watchListId, stock_asset_ids: chosen.map(({ id }) => id) };
    const answer = await updateWatchListCategory({ variables }).catch(showFailure);
    if (!answer) return;
    const { status, error_message } = answer.data?.update_watch_list_category ?? {};
    if (status !== 'success') return showToast(tx(error_message ?? 'common.error'));
    const added = chosen.filter(({ id }) => !initial.has(id));
    const removed = present.filter(({ id }) => !isChosen(id));
    logEvent('stock_update_a_watchlist', {
      watchlist_id: watchListId,
      watchlist_name: list?.name ?? '',
      watchlist_order: list?.order ?? 0,
      number_of_added_stocks: added.length,
      number_of_removed_stocks: removed.length,
      added_stock_code: codesOf(added),
      removed_stock_code: codesOf(removed),
    });
    return goBack;
  });

  return {
    stocks,
    ...reading,
    isChosen,
    toggle,
    save,
    isSaving,
  };
};
