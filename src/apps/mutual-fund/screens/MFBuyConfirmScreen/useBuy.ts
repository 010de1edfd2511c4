import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { replaceSteps, useRouteParams, type RouteName } from '@/core/navigation';
import { FIRST_RUN_STEPS } from '@/core/onboarding/steps';
import { useFlexibleBalance, useUnclearOrder } from '@/core/savings';
import { useUserRewardBalance } from '@/core/session';
import { useAppSelector } from '@/core/state';
import { useIsFSMaintaining } from '@/core/system';
import { t } from '@/core/texts';
import { showError, showFailure, showSuccessToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import type { PaymentMethod } from '@/libs/ui';
import { createBuyOrder, type CreatedBuy } from '../../api/orders';

const STEPS: readonly RouteName[] = [...FIRST_RUN_STEPS, 'MFBuyInputScreen', 'MFBuyConfirmScreen'];

/** The reward pays as much of the order as it can, unless the customer keeps it. */
const useReward = (amount: number) => {
  const { rewardBalance, refetchRewardBalance } = useUserRewardBalance();
  const [isWanted, setIsWanted] = useState(rewardBalance > 0);
  const canUseReward = rewardBalance > 0;
  const isUsed = isWanted && canUseReward;
  const rewardAmount = isUsed ? Math.min(rewardBalance, amount) : 0;
  return { canUseReward, rewardBalance, refetchRewardBalance, isUsed, setIsWanted, rewardAmount };
};

/**
 * How the order is paid. Savings that suffice alone pay it, unless the customer says otherwise. Nothing but a press changes
 * that later: not the reward, which may have made up for what the savings lack.
 */
const useMethod = (amount: number) => {
  const isInMaintenance = useIsFSMaintaining();
  const { balance, retry } = useFlexibleBalance();
  const [chosen, choose] = useState<PaymentMethod>();
  if (!chosen && balance !== undefined)
    choose(balance >= amount && !isInMaintenance ? 'flexible_savings' : 'bank_transfer');
  const method: PaymentMethod = (!isInMaintenance && chosen) || 'bank_transfer';
  return { method, choose, balance, retry, isInMaintenance };
};

/** What the order costs and who pays it; confirming places it. */
export const useBuy = (fund: { id?: string | null; name?: string | null } | null | undefined) => {
  const { id = '', amount = 0 } = useRouteParams('MFBuyConfirmScreen') ?? {};
  const reward = useReward(amount);
  const payment = useMethod(amount);
  const ipAddress = useAppSelector(({ user }) => user?.ip_address ?? '');
  const logEvent = useLogEvent();
  const unclear = useUnclearOrder<CreatedBuy>();
  const due = amount - reward.rewardAmount;
  const isFromSavings = due > 0 && payment.method === 'flexible_savings';

  const goOn = (order: CreatedBuy) => {
    const mfCode = order.asset?.code ?? '--';
    const isPaidAtOnce = due === 0 || isFromSavings;
    if (order.isUnpaid === false && !isPaidAtOnce)
      return replaceSteps(STEPS, 'MFBuyOrderDetailScreen', { orderId: order.id ?? '' });
    if (isPaidAtOnce && !order.isUnpaid) {
      replaceSteps(STEPS, 'MFBuySuccessScreen', {
        mfCode,
        amount,
        createdAt: order.created_at ?? '',
        orderCode: order.code ?? '--',
        source: (order.reward_amount ?? reward.rewardAmount) < amount ? 'fs' : 'reward',
      });
      return;
    }
    showSuccessToast(t('mf_buy_confirm.toast_create_buy_order_success'));
    logEvent('mf_view_payment_info', { asset_code: order.asset?.code ?? '', partner: 'mavelo' });
    replaceSteps(STEPS, 'PaymentInfoScreen', {
      id: order.id ?? '',
      type: 'mf',
      nextScreen: 'HomeTabBar',
      nextScreenParams: { screen: 'PortfolioScreen' },
    });
  };

  const [placeOnce, isPlacing] = usePlacing(async () => {
    logEvent('confirm_purchase', {
      product_type: 'mf',
      amount,
      reward_amount: reward.rewardAmount,
      property_id: fund?.id,
      property_name: fund?.name,
      payment_method: isFromSavings ? 'saving_balance' : 'bank_transfer',
      partner: 'mavelo',
      ip_address: ipAddress,
    });
    const { answer, refusal, findOut } = await createBuyOrder({
      asset_id: id,
      reward_amount: reward.rewardAmount,
      ...(isFromSavings ? { savings_amount: amount } : { buy_amount: amount }),
    });
    if (answer) return () => goOn(answer);
    if (!refusal) return unclear.begin(findOut);
    const [error] = refusal.graphQLErrors ?? [];
    if (error?.message) showFailure(refusal);
    else showError(t('mf_buy_confirm.toast_create_buy_order_fail'));
    if (error?.key === 'reward_balance_not_enough') void reward.refetchRewardBalance();
  });

  return {
    amount,
    reward,
    due,
    payment,
    confirm: placeOnce,
    isPlacing,
    canConfirm: !!id && amount > 0,
    isUnclear: unclear.isUnclear,
    seeOrders: unclear.findOr(goOn, () => replaceSteps(STEPS, 'MFAccountListingScreen')),
  };
};
