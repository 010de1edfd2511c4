import { useState } from 'react';
import { Platform } from 'react-native';
import { usePlacing } from '@/core/hooks';
import { replaceSteps, type RouteName } from '@/core/navigation';
import { useDepositReward } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { showFailure } from '@/core/toast';
import { usePaymentMethod } from '@/libs/ui';
import { createDeposit, type CreatedDeposit } from '../../api/money';
import { canTransfer } from '../../logic/depositRules';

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
  const saved = useSaved();
  const [isUnclear, setIsUnclear] = useState(false);
  const { rewardAmount } = reward;
  const due = amount - rewardAmount;
  const hasBankTransferMethod = canTransfer({ due, saved });
  const { ways, readBalance } = usePaymentMethod({ paymentAmount: due, hasBankTransferMethod });
  const method = due > 0 ? ways.method : 'reward_only';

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
    const reason = refusal.graphQLErrors?.[0]?.key;
    if (reason === 'reward_balance_not_enough') void reward.refetchRewardBalance();
    if (reason === 'balance_not_enough') readBalance();
  };
  const [placeOnce, isPlacing] = usePlacing(place);

  return {
    info,
    amount,
    reward,
    due,
    ways,
    hasNoWay: ways.balance !== undefined && ways.isShort && !hasBankTransferMethod,
    confirm: placeOnce,
    isPlacing,
    canConfirm: !!productPid && !!groupPid && amount > 0 && !!method,
    isUnclear,
    seeTransactions: () => replaceSteps([...STEPS, 'GSHomeScreen'], 'GSHomeScreen', { tab: 'history' }),
  };
};
