import { useCallback } from 'react';
import { useRefreshing, useVisits } from '@/core/hooks';
import { push, useRouteParams } from '@/core/navigation';
import { useFRSPortfolio, useWSHoldings } from '@/core/stock';
import { useSellRows, type Held } from '../../logic/sellRows';

const isSellable = ({ sellable_quantity }: Held) => (sellable_quantity ?? 0) > 0;
const isFree = ({ quantity, pending_sell }: Held) => (quantity ?? 0) > (pending_sell ?? 0);

export const useSellListing = () => {
  const { orderType, tradingTime } = useRouteParams('STSellListing');
  const isLimitOrder = orderType === 'LO';
  const own = useFRSPortfolio();
  const broker = useWSHoldings();
  const read = isLimitOrder ? broker.getWSPortfolio : own.getFRSPortfolio;
  useVisits(read);
  const list = useSellRows(
    isLimitOrder ? broker.wsPortfolio : own.frsPortfolio,
    isLimitOrder ? isSellable : isFree,
  );

  const chooseStock = useCallback(
    (code: string) =>
      isLimitOrder
        ? push('STWSSellInput', { code, fromScreen: 'STSellListing', orderType: tradingTime })
        : push('STFRSSellInput', { code, fromScreen: 'STSellListing', orderType }),
    [isLimitOrder, orderType, tradingTime],
  );
  return {
    isLimitOrder,
    state: isLimitOrder ? broker.state : own.state,
    ...list,
    retry: () => void read(),
    ...useRefreshing({ onRefreshing: read }),
    chooseStock,
  };
};
