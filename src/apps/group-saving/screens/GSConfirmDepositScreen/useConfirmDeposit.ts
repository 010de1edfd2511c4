import { useState } from 'react';
import { Platform } from 'react-native';
import { usePlacing } from '@/core/hooks';
import { replaceSteps, type RouteName } from '@/core/navigation';
import { useDepositReward, useFlexibleBalance } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { showFailure } from '@/core/toast';
import { createDeposit, type CreatedDeposit } from '../../api/money';
import { canTransfer, methodFor, type DepositMethod } from '../../logic/depositRules';

const STEPS: readonly RouteName[] = [
  'GSDepositGuideScreen',
  'GSDepositInputScreen',
  'GSConfirmDepositScreen',
];

/** What counts towards the most that may come in by bank. */
const useSaved = () =>
  useAppSelector(
    ({ portfolio }) =>
      (portfolio?.savings_balance ?? 0) +
      (portfolio?.term_savings_balance ?? 0) +
      (portfolio?.group_savings_balance ?? 0),
  );

/** The deposit as it was typed, and how it is paid. */
export const useConfirmDeposit = () => {
  const info = useAppSelector(({ gs }) => gs.gsDepositInformation) ?? {};
  const { amount = 0, productPid = '', groupPid = '' } = info;
  const reward = useDepositReward(amount);
  const { balance, isLoading, retry } = useFlexibleBalance();
  const saved = useSaved();
  const [chosen, choose] = useState<DepositMethod>();
  const [isUnclear, setIsUnclear] = useState(false);
  const { rewardAmount } = reward;
  const due = amount - rewardAmount;
  // Nothing is chosen for the customer that the balance could still change under their finger.
  const isOpen = isLoading && due > 0 && !chosen;
  const method = isOpen ? undefined : methodFor({ due, balance, saved, chosen });

  const open = ({ pid, paymentMethod }: CreatedDeposit) => {
    const next = paymentMethod === 'bank_transfer' ? 'GSBankMethodInfoScreen' : 'GSTransactionResultScreen';
    replaceSteps(STEPS, next, { pid: pid ?? '' });
  };

  const place = async () => {
    const { answer, refusal } = await createDeposit({
      productPid,
      groupPid,
      amount,
      rewardAmount,
      paymentMethod: method,
      platform: Platform.OS,
    });
    if (answer) return () => open(answer);
    if (!refusal) return setIsUnclear(true);
    showFailure(refusal);
    if (refusal.graphQLErrors?.[0]?.key === 'reward_balance_not_enough') void reward.refetchRewardBalance();
  };
  const [placeOnce, isPlacing] = usePlacing(place);

  return {
    info,
    amount,
    reward,
    due,
    balance,
    retry,
    method,
    hasNoWay: !method && balance !== undefined,
    choose,
    hasBankTransfer: canTransfer({ due, saved }),
    confirm: placeOnce,
    isPlacing,
    canConfirm: !!productPid && !!groupPid && amount > 0 && !!method,
    isUnclear,
    seeTransactions: () => replaceSteps([...STEPS, 'GSHomeScreen'], 'GSHomeScreen', { tab: 'history' }),
  };
};
