import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDebounced, useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import {
  useFRSPortfolio,
  useFRSUserBuyingPower,
  useGetStockAssetsInWatchList,
  useSearchStock,
  useStockList,
  useUserSavingBalance,
  useWSAccountBP,
  useWSHoldings,
} from '@/core/stock';
import type { StockCard } from '@/libs/ui';
import { matching } from '../../logic/matching';

const TYPING_PAUSE = 400;

const TABS = [
  { key: 'own_stock', title: 'stock.buy_stock_listing.hodling_stock_label' },
  { key: 'watching_list', title: 'stock.buy_stock_listing.watching_list_label' },
  { key: 'all_stock', title: 'stock.st_all' },
] as const;
type Lists = Record<(typeof TABS)[number]['key'], readonly StockCard[]>;

const NOTHING: Lists = { own_stock: [], watching_list: [], all_stock: [] };

/** The customer's own stocks, those that are watched, and all others. */
const useLists = (isLimitOrder: boolean) => {
  const [getStockList] = useStockList();
  const getWatched = useGetStockAssetsInWatchList();
  const { getFRSPortfolio } = useFRSPortfolio();
  const { getWSPortfolio } = useWSHoldings();
  return useFocusedRead(async (): Promise<Lists | undefined> => {
    const [all_stock, { stock_assets }, held] = await Promise.all([
      getStockList('HOSE'),
      getWatched(),
      isLimitOrder ? getWSPortfolio() : getFRSPortfolio(),
    ]);
    if (!all_stock.length) return undefined;
    const own_stock = held.filter(({ quantity }) => (quantity ?? 0) > 0);
    return { all_stock, own_stock, watching_list: stock_assets ?? [] };
  });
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
    close: () => {
      setText('');
      setWanted('');
    },
    shown,
    state: !wanted || (!loading && !isFailed) ? 'read' : loading ? 'loading' : 'failed',
    retry: () => void search(wanted),
  } as const;
};

const useBuyingPower = (isLimitOrder: boolean) => {
  const own = useFRSUserBuyingPower();
  const broker = useWSAccountBP();
  const { userSavingBalance, getUserSavingBalance } = useUserSavingBalance();
  const { getUserBuyingPower } = own;
  const { getWSAccountBP } = broker;
  useFocusEffect(
    useCallback(() => {
      if (isLimitOrder) return void getWSAccountBP();
      void getUserSavingBalance();
      return void getUserBuyingPower();
    }, [isLimitOrder, getWSAccountBP, getUserSavingBalance, getUserBuyingPower]),
  );
  const ownMoney = own.state === 'read' ? own.frsUserBP : undefined;
  return { buyingPower: isLimitOrder ? broker.wsAccountBP : ownMoney, userSavingBalance };
};

export const useBuyListing = () => {
  const { orderType, tradingTime } = useRouteParams('STBuyListing');
  const isLimitOrder = orderType === 'LO';
  const { data: lists = NOTHING, state, refresh, refreshing, retry } = useLists(isLimitOrder);
  const search = useSearch(lists);
  const { buyingPower, userSavingBalance } = useBuyingPower(isLimitOrder);
  const tabs = TABS.filter(({ key }) => key === 'all_stock' || lists[key].length > 0);

  const chooseStock = useCallback(
    (code: string) =>
      isLimitOrder
        ? navigate('STWSBuyInput', { code, fromScreen: 'STBuyListing', orderType: tradingTime })
        : navigate('STFRSBuyInput', { code, fromScreen: 'STBuyListing', orderType }),
    [isLimitOrder, orderType, tradingTime],
  );
  return {
    isLimitOrder,
    state,
    refresh,
    refreshing,
    retry,
    search,
    tabs,
    buyingPower,
    userSavingBalance,
    chooseStock,
  };
};
