import { useCallback, useState } from 'react';
import { LIMIT_TO_CREATE_WATCH_LIST } from '@/core/constants/stock';
import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useWatchList } from '@/core/stock';
import { tx } from '@/core/texts';
import { showError, showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';

/** The list's name is the customer's own text from then on, whatever the app's language. */
const NAME = 'Danh sách đầu tiên của bạn';
const NAME_IS_TAKEN = 'watch_list_category_name_is_already_exists';

/** The stocks that the customer picks, in that order, and what makes them the first watch list. */
export const useFirstWatchList = () => {
  const logEvent = useLogEvent();
  const [picked, setPicked] = useState<string[]>([]);
  const { createWatchListCategory, updateWatchListCategory, getWatchListCategories } = useWatchList();

  const toggle = useCallback(
    (id: string) =>
      setPicked((before) => (before.includes(id) ? before.filter((other) => other !== id) : [...before, id])),
    [],
  );

  /** Whoever has come here before has the list already: what it holds stays in it. */
  const findList = async () => {
    const variables = { limit: LIMIT_TO_CREATE_WATCH_LIST, skip: 0 };
    const { data } = await getWatchListCategories({ variables });
    const list = data?.watch_list_categories?.categories?.find(({ name }) => name === NAME);
    return { id: list?.id, stocks: list?.stocks?.flatMap(({ id }) => id ?? []) ?? [] };
  };

  /** A lost answer may have been that the list is there. */
  const createList = () =>
    createWatchListCategory({ name: NAME }).catch(async (error: unknown) => {
      const found = await findList();
      if (found.id) return found;
      throw error;
    });

  const openList = async () => {
    const created = await createList();
    if ('stocks' in created) return { ...created, refusal: undefined };
    const { data } = created;
    const { category, error_message } = data?.create_watch_list_category ?? {};
    if (error_message !== NAME_IS_TAKEN) return { id: category?.id, stocks: [], refusal: error_message };
    logEvent('onboarding_confirm_watchlist_duplicate');
    return { ...(await findList()), refusal: undefined };
  };

  /** Answers what the server refuses. */
  const save = async () => {
    const { id, stocks, refusal } = await openList();
    if (!id) return refusal ?? 'common.something_went_wrong';
    const stock_asset_ids = [...new Set([...stocks, ...picked])];
    const { data } = await updateWatchListCategory({ variables: { watch_list_id: id, stock_asset_ids } });
    return data?.update_watch_list_category?.error_message;
  };

  const [confirm, isSending] = useSending(async () => {
    try {
      const refusal = await save();
      if (refusal) return showError(tx(refusal));
      logEvent('onboarding_confirm_watchlist', {
        product_type: 'st',
        number_of_items: picked.length,
        item_codes: picked,
      });
      return () => navigate('HomeTabBar', { screen: 'HomeScreen' });
    } catch (error) {
      return showFailure(error);
    }
  });
  return { picked, toggle, confirm, isSending };
};
