import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { replaceSteps, useRouteParams, type RouteName } from '@/core/navigation';
import { FIRST_RUN_STEPS } from '@/core/onboarding/steps';
import { useUnclearOrder } from '@/core/savings';
import { useUserRewardBalance } from '@/core/session';
import { useAppSelector } from '@/core/state';
import { useIsFSMaintaining } from '@/core/system';
import { t } from '@/core/texts';
import { showError, showFailure, showSuccessToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { usePaymentMethod } from '@/libs/ui';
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

/** What the order costs and who pays it; confirming places it. */
export const useBuy = (fund: { id?: string | null; name?: string | null } | null | undefined) => {
  const { id = '', amount = 0 } = useRouteParams('MFBuyConfirmScreen') ?? {};
  const reward = useReward(amount);
  const isInMaintenance = useIsFSMaintaining();
  const due = amount - reward.rewardAmount;
  // Savings that suffice only with the reward pay when the customer says so.
  const { ways, readBalance } = usePaymentMethod({
    paymentAmount: due,
    wholeAmount: amount,
    disabledFlexibleMethod: isInMaintenance,
  });
  const ipAddress = useAppSelector(({ user }) => user?.ip_address ?? '');
  const logEvent = useLogEvent();
  const unclear = useUnclearOrder<() => void>();
  const isFromSavings = due > 0 && ways.method === 'flexible_savings';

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
    if (!refusal) {
      return unclear.begin(async () => {
        const order = await findOut();
        // As it was paid at the press: what it has taken from the savings is missing there by now.
        return order && (() => goOn(order));
      });
    }
    const [error] = refusal.graphQLErrors ?? [];
    if (error?.message) showFailure(refusal);
    else showError(t('mf_buy_confirm.toast_create_buy_order_fail'));
    if (error?.key === 'reward_balance_not_enough') void reward.refetchRewardBalance();
    if (error?.key === 'balance_not_enough') readBalance();
  });

  return {
    amount,
    reward,
    due,
    ways,
    isInMaintenance,
    confirm: placeOnce,
    isPlacing,
    canConfirm: !!id && amount > 0 && !!ways.method,
    isUnclear: unclear.isUnclear,
    seeOrders: unclear.findOr(
      (showNext) => showNext(),
      () => replaceSteps(STEPS, 'MFAccountListingScreen'),
    ),
  };
};
