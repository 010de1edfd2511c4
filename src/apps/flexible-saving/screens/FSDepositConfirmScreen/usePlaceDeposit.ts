import { useFocusedRead, usePlacing } from '@/core/hooks';
import { replaceSteps, useRouteParams, type RouteName } from '@/core/navigation';
import { FIRST_RUN_STEPS } from '@/core/onboarding/steps';
import {
  initFS,
  useCreateSavingAccount,
  useDepositOffer,
  useDepositReward,
  useLogConfirmPurchase,
  useUnclearOrder,
  type CreatedSavingAccount,
} from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { t } from '@/core/texts';
import { showApiError, showError, showSuccessToast } from '@/core/toast';

const STEPS: readonly RouteName[] = ['DepositFSFlowScreen', 'FSDepositInputScreen', 'FSDepositConfirmScreen'];

const toPayment = (id: string, isOnboarding: boolean) =>
  replaceSteps(isOnboarding ? [...STEPS, ...FIRST_RUN_STEPS] : STEPS, 'PaymentInfoScreen', {
    id,
    type: 'fs',
    nextScreen: isOnboarding ? 'FSDetailScreen' : undefined,
  });

export const usePlaceDeposit = () => {
  const { amount = 0, offer: specialOffer, inputFromScreen } = useRouteParams('FSDepositConfirmScreen');
  const offer = useDepositOffer(specialOffer);
  const latest = useFocusedRead(initFS);
  const reward = useDepositReward(amount);
  const ipAddress = useAppSelector(({ user }) => user?.ip_address ?? '');
  const logConfirmPurchase = useLogConfirmPurchase();
  const { createSavingAccount } = useCreateSavingAccount();
  const unclear = useUnclearOrder();

  const pay = ({ id }: CreatedSavingAccount) => {
    showSuccessToast(t('fs_deposit_confirm.create_package_success_toast'));
    toPayment(id, inputFromScreen === 'DepositFSFlowScreen');
  };

  const place = async () => {
    const { rewardAmount } = reward;
    logConfirmPurchase({
      product_type: 'fs',
      amount,
      reward_amount: rewardAmount,
      partner: 'mavelo',
      ip_address: ipAddress,
    });
    const { account, error, findAccount } = await createSavingAccount({
      productType: 'fs',
      productPid: offer.id,
      amount,
      rewardAmount,
    });
    if (error) {
      const reason = error.graphQLErrors?.[0]?.key;
      // There is no other product to choose here: the rate on the screen is the new one.
      if (reason === 'product_not_found' && !specialOffer) showError(t('fs_deposit_confirm.rate_changed'));
      else showApiError(error);
      if (reason === 'reward_balance_not_enough') void reward.refetchRewardBalance();
    } else if (account) return () => pay(account);
    else unclear.begin(findAccount);
  };

  const [placeOnce, isPlacing] = usePlacing(place);

  return {
    amount,
    rate: offer.interest_rate,
    isOfferUnread: !offer.id && latest.state === 'failed',
    readOffer: latest.retry,
    reward,
    due: amount - reward.rewardAmount,
    confirm: placeOnce,
    canConfirm: !!offer.id && amount > 0,
    isPlacing,
    isUnclear: unclear.isUnclear,
    seeOrders: unclear.findOr(pay, () => replaceSteps([...STEPS, 'FSDetailScreen'], 'FSDetailScreen')),
  };
};
