// The own account as the portfolio shows it, each view put together from several answers. What can't be read stays as
// it was.
import { useCallback, useState } from 'react';
import { PENDING_LETTERS, STOrderStatus } from '../constants/stock';
import { askFRS, useLazyDefaultQuery, useLazyFRSQuery } from '../graphql';
import { readWholeList } from '../hooks/useCursorList';
import { showApiError } from '../toast';
import { pageIn, useStockOrders, type Order } from './orders';
import {
  GET_FRS_ACCOUNT_BALANCE,
  GET_FRS_CASH_HOLDINGS,
  GET_FRS_STOCK_ACCOUNT,
  GET_FRS_STOCK_ACCOUNT_TOTAL_BALANCE_HISTORY,
  OF_SIX_MONTHS,
  GET_USER_DISPOSABLE_SAVING_BALANCE,
  useFRSOrderHistory,
  type FrsCashHoldings,
  type FrsHolding,
  type FrsProportion,
  type FrsStockTransaction,
} from './ownAccount';
import { useView } from './view';
import { useWatchedLists } from './watchLists';

const NO_BALANCE = { growth_amount: 0, growth_rate: 0, total_account_balance: 0 };
type UserTotalAccountBalance = { [Figure in keyof typeof NO_BALANCE]: number | null };

/** The account's worth, and what it has won or lost. */
export const useFRSAccountBalance = () => {
  const [read] = useLazyFRSQuery(GET_FRS_ACCOUNT_BALANCE);
  const [view, fill] = useView({ balance: NO_BALANCE as UserTotalAccountBalance });
  const fetchData = useCallback(
    () =>
      fill(async () => {
        const { data, error } = await read();
        const balance = data?.get_user_total_account_balance?.payload;
        if (error) showApiError(error);
        return balance ? { balance, isRead: true } : {};
      }),
    [read, fill],
  );
  return { ...view, fetchData };
};

/** The account's worth, in dong: 0 without an account, and nothing when that can't be read. */
export const readOwnAccountWorth = async () => {
  const { data } = await askFRS(GET_FRS_ACCOUNT_BALANCE);
  const answer = data?.get_user_total_account_balance;
  if (answer?.message === 'frs_account_not_found') return 0;
  return answer?.payload?.total_account_balance ?? undefined;
};

const useAssets = <Pending>(readPending: () => Promise<Pending[] | undefined>) => {
  const [readCash] = useLazyFRSQuery(GET_FRS_CASH_HOLDINGS);
  const [readSavings] = useLazyDefaultQuery(GET_USER_DISPOSABLE_SAVING_BALANCE, {
    variables: OF_SIX_MONTHS,
    onError: () => undefined,
  });
  const [{ pendingTrans, ...orders }, fillOrders] = useView({ pendingTrans: [] as Pending[] });
  const [{ cashHolding, ...money }, fillMoney] = useView({
    cashHolding: undefined as FrsCashHoldings | undefined,
  });
  /** Missing until they are known. */
  const [disposableSaving, setDisposableSaving] = useState<number>();
  const fetchSavings = useCallback(async () => {
    const { data } = await readSavings();
    const amount = data?.portfolio?.disposable_savings;
    if (typeof amount === 'number') setDisposableSaving(amount);
  }, [readSavings]);
  const fetchData = useCallback(async () => {
    await Promise.all([
      fillOrders(async () => {
        const found = await readPending();
        return found ? { pendingTrans: found, isRead: true } : {};
      }),
      fillMoney(async () => {
        const found = (await readCash()).data?.get_frs_stock_account?.cash_holdings;
        return found ? { cashHolding: found, isRead: true } : {};
      }),
      fetchSavings(),
    ]);
  }, [readPending, readCash, fetchSavings, fillOrders, fillMoney]);
  return {
    pendingTrans,
    cashHolding,
    disposableSaving,
    fetchSavings,
    areOrdersRead: orders.isRead,
    loading: orders.loading || money.loading,
    // The orders hold a part of the money: without them the total isn't known either.
    isRead: orders.isRead && money.isRead,
    isError: orders.isError || money.isError,
    fetchData,
  };
};

/** Cash, savings that can be added to it, and the orders that wait at the older service. */
export const useFRSAssets = () => {
  const [readOrders] = useFRSOrderHistory();
  const readPending = useCallback(
    async () => (await readOrders({ statuses: [...PENDING_LETTERS] })).orders,
    [readOrders],
  );
  return useAssets<FrsStockTransaction>(readPending);
};

const PENDING = { first: 50, query: `status:${STOrderStatus.QUEUED},${STOrderStatus.PENDING_ACCEPTED}` };

/** The same with the orders of the order service: all of them, for each is a part of the total. */
export const useFRSOrderMSAssets = () => {
  const { getStockOrders } = useStockOrders();
  const readPending = useCallback(
    () => readWholeList(async (after) => pageIn((await getStockOrders({ ...PENDING, after })).data?.orders)),
    [getStockOrders],
  );
  return useAssets<Order>(readPending);
};

/** The shares that are held, those worth most first, each with the proportion in the same place of the other list. */
export const withProportions = <
  Holding extends {
    quantity: number | null;
    price_data: { total_current_value: number | null } | null;
  },
  Proportion,
>(
  holdings: readonly Holding[],
  proportions: readonly Proportion[],
) =>
  holdings
    .toSorted(
      (one, other) =>
        (other.price_data?.total_current_value ?? 0) - (one.price_data?.total_current_value ?? 0),
    )
    .map((holding, place) => ({ ...holding, proportion: proportions[place] }))
    .filter(({ quantity }) => (quantity ?? 0) > 0);

export type OwnStock = FrsHolding & { proportion?: FrsProportion };

/** What the account holds and what each stock is of it, with the customer's watch lists. */
export const useFRSProportion = () => {
  const [readAccount] = useLazyFRSQuery(GET_FRS_STOCK_ACCOUNT);
  const [readGrowth] = useLazyFRSQuery(GET_FRS_STOCK_ACCOUNT_TOTAL_BALANCE_HISTORY, {
    variables: { from: 0, to: 0 },
  });
  const { watchList, watchListState, fetchWatchListData } = useWatchedLists();
  const [view, fill] = useView({
    /** Missing until they are known. */
    growthAmount: undefined as number | undefined,
    growthRate: undefined as number | undefined,
    marketValue: 0,
    myStocks: [] as OwnStock[],
    proportion: [] as FrsProportion[],
  });
  const fetchData = useCallback(() => {
    void fetchWatchListData();
    return fill(async () => {
      const [account, history] = await Promise.all([readAccount(), readGrowth()]);
      const { portfolio, proportion, cash_holdings } = account.data?.get_frs_stock_account ?? {};
      const { total_growth: growth } = history.data?.get_frs_stock_account_total_balance_history ?? {};
      return {
        ...(portfolio && {
          myStocks: withProportions(portfolio, proportion ?? []),
          proportion: proportion ?? [],
        }),
        ...(!account.error && {
          marketValue: cash_holdings?.total_available_market_value ?? 0,
          isRead: true as const,
        }),
        ...(growth && { growthAmount: growth.growth_amount ?? 0, growthRate: growth.growth_rate ?? 0 }),
      };
    });
  }, [readAccount, readGrowth, fetchWatchListData, fill]);
  return { ...view, watchList, watchListState, fetchData, fetchWatchListData };
};
