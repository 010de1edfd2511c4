import { useCallback, useEffect, useState } from 'react';
import { useSending, useVisits } from '@/core/hooks';
import { push, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useWSAccountBP, useWSHoldings } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { textAfterKey } from '@/libs/ui';
import { useStockInfo } from '../api/stockInfo';
import type { Side } from './limitOrders';
import { useUserInput } from './useUserInput';

export type Field = 'price' | 'qty';

/** What an order stands on, read anew on each visit. */
const useFacts = (side: Side, code: string) => {
  const { getStockInfo, ...prices } = useStockInfo();
  const { wsAccountId, wsAccountBP, getWSAccountBP } = useWSAccountBP();
  const { wsPortfolio, state: holdingsState, getWSPortfolio } = useWSHoldings();
  const read = useCallback(
    () =>
      Promise.all([
        getStockInfo({ variables: { stock_code: code } }),
        getWSAccountBP(),
        side === 'Sell' && getWSPortfolio(),
      ]),
    [side, code, getStockInfo, getWSAccountBP, getWSPortfolio],
  );
  useVisits(read);
  const held = wsPortfolio.find((holding) => holding.code === code);
  const sellable = holdingsState === 'read' ? (held?.sellable_quantity ?? 0) : undefined;
  return { ...prices, wsAccountId, wsAccountBP, means: side === 'Buy' ? wsAccountBP : sellable, read };
};

export const useOrderInput = (side: Side) => {
  const { code, fromScreen = '', stockDetailTabName } = useRouteParams('STWSBuyInput');
  const logEvent = useLogEvent();
  const facts = useFacts(side, code);
  const { stock, stockStatsMap, means } = facts;
  const input = useUserInput(side, stockStatsMap, means);
  const [focused, setFocused] = useState<Field>();
  const isScrolling = useAppSelector(({ fab }) => fab.scrolling);
  const [wasScrolling, setWasScrolling] = useState(isScrolling);
  if (isScrolling !== wasScrolling) {
    setWasScrolling(isScrolling);
    // The keypad covers the prices that the customer scrolls to.
    if (isScrolling) setFocused(undefined);
  }
  const [refresh] = useSending(facts.read);
  const isBuy = side === 'Buy';

  useEffect(() => {
    logEvent(isBuy ? 'stock_order_ws_buy' : 'stock_order_ws_sell', {
      stock_code: code,
      from_screen: fromScreen,
      order_type: 'LO',
      tab_name: stockDetailTabName,
    });
  }, [logEvent, isBuy, code, fromScreen, stockDetailTabName]);

  const pressKey = (key: string) => {
    if (focused === 'price') input.handleChangePrice(textAfterKey(key, input.priceRef.current, false, 2));
    if (focused === 'qty') input.handleChangeQty(textAfterKey(key, input.qtyRef.current, true));
  };

  const goOn = () => {
    if (means === undefined || !stock) void refresh();
    if (!input.validateInput()) return;
    const { stockPrice: price, stockQuantity: quantity, estimateAmount } = input;
    logEvent('stock_start_ws_order', {
      stock_code: stock?.code ?? '',
      stock_bidask_type: isBuy ? 'buy' : 'sell',
      stock_ws_price: isBuy ? price : estimateAmount,
      stock_ws_quantity: quantity,
    });
    logEvent(isBuy ? 'stock_order_ws_buy_next' : 'stock_order_ws_sell_next', {
      stock_code: code,
      order_type: 'LO',
      stock_amount: estimateAmount,
      stock_quantity: quantity,
    });
    push('STWSConfirmOrder', {
      stockCode: stock?.code ?? code,
      price,
      estimateAmount,
      quantity,
      stockName: stock?.name ?? '',
      buyingPower: facts.wsAccountBP ?? 0,
      orderType: side,
      logo: stock?.logo ?? '',
      fromScreen,
      account_id: facts.wsAccountId ?? '',
    });
  };

  const latestRefresh = useLatest(refresh);
  return {
    code,
    ...facts,
    ...input,
    focused,
    setFocused,
    pressKey,
    goOn,
    refresh: useCallback(() => void latestRefresh.current(), [latestRefresh]),
  };
};
