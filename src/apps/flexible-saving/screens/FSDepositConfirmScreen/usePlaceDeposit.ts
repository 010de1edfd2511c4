import { useState } from 'react';
import { replaceSteps, useRouteParams, type StackRouteName } from '@/core/navigation';
import { useCreateSavingAccount, useDepositOffer, useDepositReward, usePlacing } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { t } from '@/core/texts';
import { showApiError, showSuccessToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';

const STEPS: readonly StackRouteName[] = [
  'DepositFSFlowScreen',
  'FSDepositInputScreen',
  'FSDepositConfirmScreen',
];
const ONBOARDING_STEPS: readonly StackRouteName[] = [
  'FindReferralCodeScreen',
  'InputReferralCodeScreen',
  'ProductTypeSelectionScreen',
  'ProductDescriptionScreen',
  'ReferrerScreen',
];

const toPayment = (id: string, isOnboarding: boolean) =>
  replaceSteps(isOnboarding ? [...STEPS, ...ONBOARDING_STEPS] : STEPS, 'PaymentInfoScreen', {
    id,
    type: 'fs',
    nextScreen: isOnboarding ? 'FSDetailScreen' : undefined,
  });

export const usePlaceDeposit = () => {
  const { amount = 0, offer: specialOffer, inputFromScreen } = useRouteParams('FSDepositConfirmScreen');
  const offer = useDepositOffer(specialOffer);
  const reward = useDepositReward(amount);
  const { createSavingAccount } = useCreateSavingAccount();
  const ipAddress = useAppSelector(({ user }) => user?.ip_address ?? '');
  const logEvent = useLogEvent();
  const [isUnclear, setIsUnclear] = useState(false);

  const place = async () => {
    const { rewardAmount } = reward;
    logEvent('confirm_purchase', {
      product_type: 'fs',
      amount,
      reward_amount: rewardAmount,
      partner: 'mavelo',
      ip_address: ipAddress,
    });
    const { account, error } = await createSavingAccount({
      productType: 'fs',
      productPid: offer.id,
      amount,
      rewardAmount,
    });
    if (error?.graphQLErrors) {
      showApiError(error);
      if (error.graphQLErrors[0]?.key === 'reward_balance_not_enough') void reward.refetchRewardBalance();
    } else if (account) {
      showSuccessToast(t('fs_deposit_confirm.create_package_success_toast'));
      toPayment(account.id, inputFromScreen === 'DepositFSFlowScreen');
    } else {
      // There may be an order: another press must not send a second one.
      setIsUnclear(true);
    }
  };

  const { placeOnce, isPlacing } = usePlacing(place);

  return {
    amount,
    rate: offer.interest_rate ?? 0,
    reward,
    due: amount - reward.rewardAmount,
    confirm: placeOnce,
    canConfirm: !!offer.id && amount > 0,
    isPlacing,
    isUnclear,
    seeOrders: () => replaceSteps([...STEPS, 'FSDetailScreen'], 'FSDetailScreen'),
  };
};
