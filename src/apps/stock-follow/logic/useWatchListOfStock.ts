import { useRef, useState } from 'react';
import { LIMIT_WATCH_LIST_ITEM } from '@/core/constants/stock';
import { useFocusedRead, useSending } from '@/core/hooks';
import { goBack, useRouteParams } from '@/core/navigation';
import { inOrder, useWatchList, watchListsIn } from '@/core/stock';
import { tx } from '@/core/texts';
import { showFailure, showToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';

/** The customer's lists with the marks of those on which a stock is to stand. */
export const useWatchListOfStock = () => {
  const logEvent = useLogEvent();
  const { stockAssetId, stockCode, tabName, newCategoryId } = useRouteParams('STAddWatchListOnStockDetail');
  const { getWatchListCategories, updateMultipleWatchListCategories } = useWatchList();
  /** What the customer has marked or unmarked stands, whatever the lists hold when they are read anew. */
  const [marks, setMarks] = useState<ReadonlyMap<string, boolean>>(
    () => new Map(newCategoryId ? [[newCategoryId, true]] : []),
  );
  /** The lists that held the stock at first. */
  const initial = useRef<ReadonlySet<string>>(undefined);

  const read = async (filter?: object) => {
    const variables = { limit: LIMIT_WATCH_LIST_ITEM, skip: 0, ...filter };
    return watchListsIn((await getWatchListCategories({ variables })).data);
  };
  const readHolding = async () => {
    const lists = await read({ stock_asset_id: stockAssetId, is_include: true });
    return lists && new Set(lists.map(({ id }) => id));
  };
  const { data, ...reading } = useFocusedRead(async () => {
    const [lists, holding] = await Promise.all([read(), readHolding()]);
    initial.current ??= holding ?? undefined;
    return lists && holding && { lists: inOrder(lists), holding };
  });
  const { lists = [], holding = new Set<string>() } = data ?? {};
  const isSelected = (id: string) => marks.get(id) ?? holding.has(id);

  const findChanged = () => [...marks.keys()].filter((id) => isSelected(id) !== !!initial.current?.has(id));
  const logChange = () => {
    const changed = findChanged();
    const [added, removed] = [changed.filter(isSelected), changed.filter((id) => !isSelected(id))];
    logEvent('stock_update_stock_to_watchlist', {
      stock_code: stockCode,
      number_of_watchlists_added_to: added.length,
      number_of_watchlists_removed_from: removed.length,
      added_to_watchlist_id: added.join(','),
      removed_from_watchlist_id: removed.join(','),
      from_screen: 'STStockDetailScreen',
      tab_name: tabName,
    });
  };

  /**
   * The server turns each list over: it is told those that differ from the marks as they are now. One that is gone would make
   * it refuse them all. Answers whether they are as marked.
   */
  const turnOver = async (): Promise<boolean> => {
    const [present, current] = await Promise.all([read(), readHolding()]);
    if (!present || !current) throw new Error('The lists could not be read');
    const seen = new Set([...lists.map(({ id }) => id), ...marks.keys()]);
    const category_ids = present
      .map(({ id }) => id)
      .filter((id) => seen.has(id) && current.has(id) !== isSelected(id));
    if (!category_ids.length) return true;
    const change = { stock_asset_id: stockAssetId, category_ids };
    const { answer, isDoneBefore } = await updateMultipleWatchListCategories(change);
    if (isDoneBefore) return turnOver();
    if (answer?.status === 'success') return true;
    showToast(tx(answer?.error_message ?? 'common.error'));
    return false;
  };

  const [save, isSaving] = useSending(async () => {
    const isAsSeen = [...marks].every(([id, isMarked]) => isMarked === holding.has(id));
    if (isAsSeen && !findChanged().length) return goBack;
    if (!(await turnOver().catch(showFailure))) return undefined;
    logChange();
    return goBack;
  });

  return {
    lists,
    ...reading,
    isSelected,
    handleSelectItem: (id: string) =>
      setMarks((known) => new Map(known).set(id, !(known.get(id) ?? holding.has(id)))),
    save,
    isSaving,
  };
};
