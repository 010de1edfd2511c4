import { useState } from 'react';
import { LIMIT_WATCH_LIST_ITEM } from '@/core/constants/stock';
import { useFocusedRead, useSending } from '@/core/hooks';
import { goBack, useRouteParams } from '@/core/navigation';
import { inOrder, useWatchList, watchListsIn } from '@/core/stock';
import { tx } from '@/core/texts';
import { showFailure, showToast } from '@/core/toast';
import { logEvent } from '@/core/tracking';

/** The customer's lists with the marks of those on which a stock is to stand. */
export const useWatchListOfStock = () => {
  const { stockAssetId, stockCode, tabName, newCategoryId } = useRouteParams('STAddWatchListOnStockDetail');
  const { getWatchListCategories, updateMultipleWatchListCategories } = useWatchList();
  // What the customer has changed stands, also when the lists are read anew.
  const [updatedIds, setUpdatedIds] = useState<ReadonlySet<string>>(
    () => new Set(newCategoryId ? [newCategoryId] : []),
  );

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
    return lists && holding && { lists: inOrder(lists), holding };
  });
  const { lists = [], holding = new Set<string>() } = data ?? {};
  const isSelected = (id: string) => holding.has(id) !== updatedIds.has(id);

  const logChange = () => {
    const changed = lists.map(({ id }) => id).filter((id) => updatedIds.has(id));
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

  const [save, isSaving] = useSending(async () => {
    if (!updatedIds.size) return goBack;
    // The server turns each list over: it is told those that differ from the marks as they are now.
    const current = await readHolding();
    if (!current) return showFailure();
    const category_ids = lists.map(({ id }) => id).filter((id) => current.has(id) !== isSelected(id));
    if (category_ids.length) {
      const answer = await updateMultipleWatchListCategories({
        stock_asset_id: stockAssetId,
        category_ids,
      }).catch(showFailure);
      if (!answer) return undefined;
      const { status, error_message } = answer.data?.update_multiple_watch_list_categories ?? {};
      if (status !== 'success') return showToast(tx(error_message ?? 'common.error'));
    }
    logChange();
    return goBack;
  });

  return {
    lists,
    ...reading,
    isSelected,
    handleSelectItem: (id: string) => setUpdatedIds((known) => known.symmetricDifference(new Set([id]))),
    save,
    isSaving,
  };
};
