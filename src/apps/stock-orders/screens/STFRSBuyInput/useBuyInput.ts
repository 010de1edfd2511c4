import { useEffect, useState } from 'react';
import { useSending } from '@/core/hooks';
import { push, useRouteParams } from '@/core/navigation';
import { useUserRewardBalance } from '@/core/session';
import { useFRSUserBuyingPower } from '@/core/stock';
import { t } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { frsBuyInputLogic } from '../../logic/buyEntry';
import { useOrderFacts } from '../../logic/useOrderFacts';

/** What a purchase stands on. */
const useFacts = (code: string) => {
  const { frsUserBP, state, getUserBuyingPower } = useFRSUserBuyingPower();
  const { rewardBalance, refetchRewardBalance } = useUserRewardBalance();
  const facts = useOrderFacts(code, () => Promise.all([getUserBuyingPower(), refetchRewardBalance()]));
  return {
    ...facts,
    buyingPower: state === 'read' ? frsUserBP : undefined,
    isLoading: facts.isLoading || state === 'loading',
    rewardBalance,
  };
};

export const useBuyInput = () => {
  const { code, fromScreen = '', orderType = '', stockDetailTabName } = useRouteParams('STFRSBuyInput');
  const logEvent = useLogEvent();
  const facts = useFacts(code);
  const { latestPrice, buyingPower, rewardBalance, feeRate, phase } = facts;
  const [usesReward, setUsesReward] = useState(true);
  const entry = frsBuyInputLogic.useHandleMakeOrderByQty(latestPrice ?? 0, code, orderType);
  const { quantityValue, estimateAmount, setQtyError, validateQtyInput } = entry;
  const reward = estimateAmount > 0 ? Math.min(estimateAmount, rewardBalance) : rewardBalance;

  useEffect(() => {
    logEvent('stock_order_frs_buy', {
      stock_code: code,
      from_screen: fromScreen,
      order_type: orderType,
      tab_name: stockDetailTabName,
    });
  }, [logEvent, code, fromScreen, orderType, stockDetailTabName]);

  const isUnread = !facts.isLoading && (latestPrice === undefined || buyingPower === undefined);
  const [goOn, isSubmitting] = useSending(async () => {
    if (latestPrice === undefined || buyingPower === undefined) {
      setQtyError(t('stock.frs_buy.not_loaded'));
      return facts.refresh();
    }
    const isAuction = phase.marketStatus === 'ATO' || phase.marketStatus === 'ATC';
    if (!validateQtyInput({ buyingPower, usesReward, reward, isAuction })) return undefined;
    const { isHeld, kindOfOrder } = await phase.askPhase();
    if (isHeld) return undefined;
    logEvent('stock_order_frs_buy_next', {
      stock_code: code,
      order_type: orderType,
      stock_quantity: quantityValue,
    });
    return () =>
      push('STFRSConfirmOrder', {
        code,
        type: 'quantity',
        orderType: 'Buy',
        logo: facts.logo,
        price: latestPrice,
        value: quantityValue,
        estimate: estimateAmount,
        rewardBalance: reward,
        usingRewardBalance: usesReward ? reward : 0,
        kindOfOrder,
        fromScreen,
        feeAmount: feeRate === undefined ? undefined : feeRate * estimateAmount,
      });
  });

  return {
    code,
    latestPrice,
    buyingPower,
    rewardBalance,
    reward,
    usesReward,
    toggleReward: () => setUsesReward((before) => !before),
    showsReward: phase.tradingTime !== 'out-of-trading' && rewardBalance > 0,
    entry,
    retry: isUnread ? () => void facts.refresh() : undefined,
    goOn,
    isSubmitting: isSubmitting || facts.isLoading,
    maintenanceAlert: phase.maintenanceAlert,
  };
};
