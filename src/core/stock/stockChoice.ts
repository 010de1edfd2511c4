import { useRef, useState } from 'react';
import { useDebounced } from '../hooks/useDebounced';
import { useFocusedRead } from '../hooks/useFocusedRead';
import { foldText } from '../utils/text';
import { useSearchStock, useStockList } from './stocks';
import { useGetStockAssetsInWatchList } from './watchLists';

const TYPING_PAUSE = 400;

/** The titles are texts' keys. */
const TABS = [
  { key: 'own_stock', title: 'stock.buy_stock_listing.hodling_stock_label' },
  { key: 'watching_list', title: 'stock.buy_stock_listing.watching_list_label' },
  { key: 'all_stock', title: 'stock.st_all' },
] as const;

type Maybe<Value> = Value | null | undefined;
/** What every service tells of a stock. */
interface Choosable {
  code?: Maybe<string>;
  name?: Maybe<string>;
  logo?: Maybe<string>;
  price_data?: Maybe<{
    latest_price?: Maybe<number>;
    percentage_change?: Maybe<number>;
    change?: Maybe<number>;
    previous_close?: Maybe<number>;
  }>;
}
type Lists = Record<(typeof TABS)[number]['key'], readonly Choosable[]>;

const NOTHING: Lists = { own_stock: [], watching_list: [], all_stock: [] };

/** The stocks whose code or name has the text in it. */
export const matching = <Stock extends Choosable>(stocks: readonly Stock[], text: string) => {
  const wanted = foldText(text.trim());
  return stocks.filter(({ code, name }) =>
    [code, name].some((word) => foldText(word ?? '').includes(wanted)),
  );
};

/** The lists as far as they match what is looked for; the server looks through all stocks. */
const useSearch = (lists: Lists) => {
  const [text, setText] = useState('');
  const [wanted, setWanted] = useState('');
  const [search, { data: found, loading, isFailed }] = useSearchStock();
  const settle = useDebounced((typed: string) => {
    setWanted(typed.trim());
    if (typed.trim()) void search(typed.trim());
  }, TYPING_PAUSE);
  const change = (typed: string) => {
    setText(typed);
    settle(typed);
  };
  const shown: Lists = wanted
    ? {
        own_stock: matching(lists.own_stock, wanted),
        watching_list: matching(lists.watching_list, wanted),
        all_stock: found,
      }
    : lists;
  return {
    text,
    change,
    close: () => change(''),
    shown,
    state: !wanted || (!loading && !isFailed) ? 'read' : loading ? 'loading' : 'failed',
    retry: () => void search(wanted),
  } as const;
};

/**
 * The stocks that a customer can choose from: those that are held, those that are watched, and all others. What can't be
 * read anew stands as it was.
 */
export const useStockChoice = (
  readHeld: () => Promise<readonly (Choosable & { quantity?: Maybe<number> })[] | undefined>,
) => {
  const [getStockList] = useStockList();
  const getWatched = useGetStockAssetsInWatchList();
  const known = useRef(NOTHING);
  const { data: lists = NOTHING, ...list } = useFocusedRead(async (): Promise<Lists | undefined> => {
    const [all_stock, watched, held] = await Promise.all([getStockList('HOSE'), getWatched(), readHeld()]);
    if (!all_stock.length) return undefined;
    // A holding at the partner knows neither the company's name nor how its price has moved.
    const listed = new Map(all_stock.map((stock) => [stock.code, stock]));
    const own = held
      ?.filter(({ quantity }) => (quantity ?? 0) > 0)
      .map((stock) => listed.get(stock.code ?? '') ?? stock);
    const { own_stock, watching_list } = known.current;
    known.current = { all_stock, own_stock: own ?? own_stock, watching_list: watched ?? watching_list };
    return known.current;
  });
  const tabs = TABS.filter(({ key }) => key === 'all_stock' || lists[key].length > 0);
  return { ...list, lists, tabs, search: useSearch(lists) };
};
