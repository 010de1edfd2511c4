import { useEffect, useState } from 'react';
import { useDebounced, useSending } from '@/core/hooks';
import { push, useRouteParams } from '@/core/navigation';
import { formatAmount, removeRedundantDecimal, useFRSPortfolio } from '@/core/stock';
import { t } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { convertText2Number } from '@/libs/ui';
import { checkSale, mostToType, sellSuggestions } from '../../logic/sellEntry';
import { useOrderFacts } from '../../logic/useOrderFacts';

const PAUSE = 500;

/** What a sale stands on. */
const useFacts = (code: string) => {
  const { frsPortfolio, state, getFRSPortfolio } = useFRSPortfolio();
  const facts = useOrderFacts(code, getFRSPortfolio);
  const held = frsPortfolio.find((holding) => holding.code === code);
  return {
    ...facts,
    sellable: state === 'read' ? (held?.sellable_quantity ?? 0) : undefined,
    isLoading: facts.isLoading || state === 'loading',
  };
};

const useTypedQuantity = (code: string, orderKind: string, sellable: number | undefined) => {
  const logEvent = useLogEvent();
  const [text, setText] = useState('0');
  const [error, setError] = useState('');
  const logTyped = useDebounced((quantity: number) => {
    logEvent('stock_input_frs_quantity', {
      stock_code: code,
      stock_frs_quantity: quantity,
      stock_bidask_type: 'sell',
    });
  }, PAUSE);

  const change = (typed: string, isFromSuggestion: boolean) => {
    const quantity = convertText2Number(typed);
    // As long as nobody knows how many there are, anything can be typed: the way on asks for them.
    const most = mostToType(sellable ?? Infinity);
    if (quantity > most) {
      setError(t('stock.frs_sell.error_max_sellable_quantity', { sellableQty: formatAmount(most) }));
      return false;
    }
    setError('');
    const taken = removeRedundantDecimal(typed, 2);
    setText(taken);
    if (isFromSuggestion)
      logEvent('stock_order_frs_sell_sgstqty', {
        stock_code: code,
        suggestedquantity: quantity,
        order_type: orderKind,
      });
    else logTyped(convertText2Number(taken));
    return true;
  };
  return { quantity: convertText2Number(text), error, setError, change };
};

export const useSellInput = () => {
  const { code, fromScreen = '', orderType = '', stockDetailTabName } = useRouteParams('STFRSSellInput');
  const logEvent = useLogEvent();
  const { logo, latestPrice, sellable, feeRate, phase, ...facts } = useFacts(code);
  const { quantity, error, setError, change } = useTypedQuantity(code, orderType, sellable);
  const value = latestPrice === undefined ? undefined : quantity * latestPrice || 0;

  useEffect(() => {
    logEvent('stock_order_frs_sell', {
      stock_code: code,
      from_screen: fromScreen,
      order_type: orderType,
      tab_name: stockDetailTabName,
    });
  }, [logEvent, code, fromScreen, orderType, stockDetailTabName]);

  const isUnread = !facts.isLoading && (latestPrice === undefined || sellable === undefined);
  const [goOn, isSubmitting] = useSending(async () => {
    if (latestPrice === undefined || value === undefined || sellable === undefined) {
      setError(t('stock.frs_sell.not_loaded'));
      return facts.refresh();
    }
    const broken = checkSale(quantity, sellable);
    setError(broken ? t(broken, { sellableQty: sellable }) : '');
    if (broken) return undefined;
    const { isHeld, kindOfOrder, isKnown } = await phase.askPhase();
    if (isHeld) return undefined;
    logEvent('stock_order_frs_sell_next', {
      stock_code: code,
      order_type: orderType,
      stock_quantity: quantity,
    });
    return () =>
      push('STFRSConfirmOrder', {
        code,
        type: 'quantity',
        orderType: 'Sell',
        logo,
        price: latestPrice,
        value: quantity,
        estimate: value,
        rewardBalance: 0,
        usingRewardBalance: 0,
        kindOfOrder: isKnown ? kindOfOrder : 'MP',
        fromScreen,
        feeAmount: feeRate === undefined ? undefined : feeRate * value,
      });
  });

  return {
    code,
    latestPrice,
    sellable,
    value,
    error,
    change,
    suggestions: sellSuggestions(sellable ?? 0),
    retry: isUnread ? () => void facts.refresh() : undefined,
    goOn,
    isSubmitting: isSubmitting || facts.isLoading,
    maintenanceAlert: phase.maintenanceAlert,
  };
};
