import { useCallback, useEffect, useMemo, useState } from 'react';
import { useRefreshing } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { convertToSellSectionData, useFRSPortfolio, useWSHoldings, type FrsHolding } from '@/core/stock';
import { matching } from '@/core/stock';

/** What an account holds; only the own one tells what waits to be sold. */
export type Held = Omit<FrsHolding, 'pending_buy' | 'pending_sell'> & { pending_sell?: number | null };

const isOffered = (isLimitOrder: boolean) => (holding: Held) => {
  const { quantity, sellable_quantity, pending_sell } = holding;
  if (isLimitOrder) return (sellable_quantity ?? 0) > 0;
  return (quantity ?? 0) > (pending_sell ?? 0);
};

export const useSellListing = () => {
  const { orderType, tradingTime } = useRouteParams('STSellListing');
  const isLimitOrder = orderType === 'LO';
  const own = useFRSPortfolio();
  const broker = useWSHoldings();
  const read = isLimitOrder ? broker.getWSPortfolio : own.getFRSPortfolio;
  const holdings: readonly Held[] = isLimitOrder ? broker.wsPortfolio : own.frsPortfolio;
  const state = isLimitOrder ? broker.state : own.state;
  const [searchText, setSearchText] = useState('');
  useEffect(() => void read(), [read]);

  const rows = useMemo(() => {
    const offered = holdings.filter(isOffered(isLimitOrder));
    const shown = searchText.trim() ? matching(offered, searchText) : offered;
    return convertToSellSectionData(shown).flatMap(({ title, data }) => [
      { kind: 'title' as const, title },
      ...data.map((stock) => ({ kind: 'stock' as const, stock })),
    ]);
  }, [holdings, isLimitOrder, searchText]);

  const chooseStock = useCallback(
    (code: string) =>
      isLimitOrder
        ? navigate('STWSSellInput', { code, fromScreen: 'STSellListing', orderType: tradingTime })
        : navigate('STFRSSellInput', { code, fromScreen: 'STSellListing', orderType }),
    [isLimitOrder, orderType, tradingTime],
  );
  return {
    isLimitOrder,
    state,
    rows,
    searchText,
    setSearchText,
    retry: () => void read(),
    ...useRefreshing({ onRefreshing: read }),
    chooseStock,
  };
};
