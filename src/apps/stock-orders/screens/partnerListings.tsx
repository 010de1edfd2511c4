// The choice of a stock for an order in a sub-account at the partner, whose own page takes the order.
import { useCallback } from 'react';
import type { RodizoSubAccountType } from '@/core/constants/stock';
import { useFocusedRead, useSending } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useRodizoRequestOrder } from '@/core/securities';
import { useRodizoPortfolio, useStockChoice } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLatest } from '@/core/utils';
import { Box, STLoading, STSafeAreaView, STSearchHeader, STStockChoice } from '@/libs/ui';
import { SellList } from '../components/SellList';
import { useSellRows, type Held } from '../logic/sellRows';

const useTitle = (flow: 'buy' | 'sell', accountType: RodizoSubAccountType = 'NM') => {
  const { t } = useTranslation();
  const accountName = t(`stock.stock_order_menu.rodizo_${accountType}`);
  return t(`stock.stock_order_menu.rodizo_${flow}_flow`, { accountName });
};

interface Listed {
  code?: string | null;
  logo?: string | null;
}

/** Opens the partner's page for one of the stocks; the function stays the same. */
const useOrder = (subAccountNo: string, orderType: 'buy' | 'sell', stocks: readonly Listed[]) => {
  const { openOrderWebview } = useRodizoRequestOrder();
  const [open, isOpening] = useSending((symbol: string) => {
    const stockIcon = stocks.find(({ code }) => code === symbol)?.logo ?? undefined;
    return openOrderWebview({ subAccountNo, symbol, orderType, stockIcon });
  });
  const latest = useLatest(open);
  const order = useCallback((symbol: string) => void latest.current(symbol), [latest]);
  return { order, isOpening };
};

export const STRodizoBuyListing = () => {
  const { accountType, subAccountNo = '' } = useRouteParams('STRodizoBuyListing');
  const title = useTitle('buy', accountType);
  const { fetchData } = useRodizoPortfolio();
  const choice = useStockChoice(async () => (await fetchData(subAccountNo))?.myStocks);
  const { search } = choice;
  const { order, isOpening } = useOrder(subAccountNo, 'buy', Object.values(search.shown).flat());
  return (
    <STSafeAreaView edges={['top']}>
      <Box paddingHorizontal={24} paddingTop={12} paddingBottom={16}>
        <STSearchHeader
          title={title}
          searchText={search.text}
          onChangeSearchText={search.change}
          onCloseSearch={search.close}
        />
      </Box>
      <STStockChoice {...choice} onChoose={order} testIDScreen="STRodizoBuyListing" />
      {isOpening && <STLoading />}
    </STSafeAreaView>
  );
};

const isSellable = ({ sellable_quantity }: Held) => (sellable_quantity ?? 0) > 0;
const NOTHING: readonly Held[] = [];

export const STRodizoSellListing = () => {
  const { accountType, subAccountNo = '' } = useRouteParams('STRodizoSellListing');
  const title = useTitle('sell', accountType);
  const { fetchData } = useRodizoPortfolio();
  const held = useFocusedRead<readonly Held[]>(async () => (await fetchData(subAccountNo))?.myStocks);
  const holdings = held.data ?? NOTHING;
  const list = useSellRows(holdings, isSellable);
  const { order, isOpening } = useOrder(subAccountNo, 'sell', holdings);
  return (
    <>
      <SellList
        title={title}
        listing={{
          isLimitOrder: true,
          state: held.state,
          ...list,
          retry: held.retry,
          refreshing: held.refreshing,
          handleRefreshing: held.refresh,
          chooseStock: order,
        }}
      />
      {isOpening && <STLoading />}
    </>
  );
};
