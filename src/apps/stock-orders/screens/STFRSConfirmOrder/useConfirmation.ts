import { useCallback, useState } from 'react';
import { useDisclosure, useSending, useVisits } from '@/core/hooks';
import { push, useRouteParams } from '@/core/navigation';
import { useFRSTradingFeeRate, useFRSUserBuyingPower, useOrderPhase } from '@/core/stock';
import { t } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { sizeOf, type OrderParams } from '../../logic/order';

/** Whether an auction's buy costs more than there is to pay it with. */
const isShort = (order: OrderParams, buyingPower: number) =>
  buyingPower + (order.usingRewardBalance ? order.rewardBalance : 0) < sizeOf(order).amount;

export const useConfirmation = () => {
  const order = useRouteParams('STFRSConfirmOrder') as OrderParams;
  const logEvent = useLogEvent();
  const { feeRate, fetchFRSTradingFeeRate } = useFRSTradingFeeRate();
  const { getUserBuyingPower } = useFRSUserBuyingPower();
  const phase = useOrderPhase();
  const { readPhase, tradingTime, isMarketStatusKnown } = phase;
  const warning = useDisclosure();
  const [isLoading, setIsLoading] = useState(true);
  const [buyingPower, setBuyingPower] = useState<number>();

  /** Phase and money as they are now; nothing when the money for a purchase can't be read. A sale needs none. */
  const readFacts = useCallback(async () => {
    const [now, { data }] = await Promise.all([
      readPhase(),
      getUserBuyingPower(),
      feeRate === undefined && fetchFRSTradingFeeRate(),
    ]);
    setIsLoading(false);
    const money =
      data?.get_frs_stock_account?.cash_holdings?.buying_power ??
      (order.orderType === 'Sell' ? 0 : undefined);
    if (money === undefined) return undefined;
    setBuyingPower(money);
    return { ...now, money };
  }, [readPhase, getUserBuyingPower, feeRate, fetchFRSTradingFeeRate, order.orderType]);
  useVisits(readFacts);

  const commission = order.feeAmount ?? (feeRate === undefined ? undefined : feeRate * sizeOf(order).amount);

  const goToPin = (money: number) => {
    const { code, orderType, type, value } = order;
    logEvent(orderType === 'Buy' ? 'stock_order_frs_buy_next_confirm' : 'stock_order_frs_sell_next_confirm', {
      stock_code: code,
      order_type: order.kindOfOrder,
      ...(orderType === 'Buy' && { stock_amount: type === 'amount' ? value : undefined }),
      stock_quantity: type === 'quantity' ? value : undefined,
    });
    push('STFRSOrderMSInputPinCode', {
      stock_code: code,
      logo: order.logo,
      orderType,
      type,
      value,
      estimate: order.estimate,
      buying_power: money,
      with_reward: order.usingRewardBalance > 0,
      rewardBalance: order.rewardBalance,
      usingRewardBalance: order.usingRewardBalance,
      kindOfOrder: order.kindOfOrder,
      fromScreen: order.fromScreen,
      commission,
      tradingTime: isMarketStatusKnown ? tradingTime : undefined,
    });
  };

  const [confirm, isSending] = useSending(async () => {
    const facts = await readFacts();
    if (!facts) return showError(t('stock.frs_confirm.not_loaded'));
    // What the customer has just read no longer holds: the screen tells it anew.
    const isTold = isMarketStatusKnown && facts.isKnown;
    if (isTold && facts.tradingTime !== tradingTime) return showError(t('stock.frs_confirm.phase_changed'));
    const isAuction = facts.tradingTime === 'ato-hour' || facts.tradingTime === 'atc-hour';
    if (isAuction && order.orderType === 'Buy' && isShort(order, facts.money)) return warning.onShow();
    return () => goToPin(facts.money);
  });

  return {
    order,
    commission,
    feeRate,
    tradingTime,
    marketStatus: phase.marketStatus,
    isMarketStatusKnown,
    isLoading,
    isSending,
    confirm,
    warning: {
      visible: warning.isVisible,
      onClose: warning.onHide,
      onContinue: () => goToPin(buyingPower ?? 0),
      onStartDeposit: () => push('STFRSDepositInfo', { from_screen: 'STFRSConfirmOrder' }),
    },
  };
};
