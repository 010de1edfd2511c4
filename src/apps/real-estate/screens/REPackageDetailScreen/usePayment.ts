import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useUserRewardBalance } from '@/core/session';
import { showFailure } from '@/core/toast';
import { openTransactions, payInstallment, type PackageDetail } from '../../api/packages';
import { nextDues } from '../../logic/dues';

type Kind = 'installment' | 'fee';

const sum = (amounts: (number | null | undefined)[]) =>
  amounts.reduce<number>((total, amount) => total + (amount ?? 0), 0);

/** What is due next, what of it the customer pays now, and the way to the transfer. */
export const usePayment = (detail: PackageDetail, onAsked: () => void) => {
  const { installment, fee } = nextDues(detail);
  const { rewardBalance: reward, refetchRewardBalance } = useUserRewardBalance();
  const [chosen, setChosen] = useState<Kind | 'both'>();
  const [usesReward, setUsesReward] = useState(false);
  const [isUnclear, setIsUnclear] = useState(false);

  const first: Kind =
    installment && (!fee || (installment.date ?? '') <= (fee.date ?? '')) ? 'installment' : 'fee';
  const choice = chosen ?? first;
  const pays = {
    installment: !!installment && choice !== 'fee',
    fee: !!fee && choice !== 'installment',
  };
  const total = sum([pays.installment ? installment?.amount : 0, pays.fee ? fee?.amount : 0]);

  /** One of them is always chosen. */
  const toggle = (kind: Kind) => {
    const other = kind === 'fee' ? 'installment' : 'fee';
    if (!pays[kind]) setChosen('both');
    else if (pays[other]) setChosen(other);
  };

  /** What comes next is another payment: nothing is chosen for it yet. */
  const beginAnew = () => {
    setChosen(undefined);
    setUsesReward(false);
  };

  const [pay, isSending] = usePlacing(async () => {
    const { answer, refusal } = await payInstallment({
      id: detail.id ?? '',
      schedule_id: pays.installment ? (installment?.id ?? undefined) : undefined,
      management_fee_schedule_id: pays.fee ? (fee?.id ?? undefined) : undefined,
      use_reward: usesReward,
    });
    // It may have paid a part.
    void refetchRewardBalance();
    if (refusal) return showFailure(refusal);
    if (!answer) return setIsUnclear(true);
    onAsked();
    const open = openTransactions(answer.transactions);
    return () => {
      beginAnew();
      navigate('REInstallmentPaymentInfoScreen', {
        id: detail.id ?? undefined,
        // The reward may have paid it at once; the newest comes first.
        transactionId: (open[0] ?? answer.transactions?.[0])?.id ?? undefined,
        amount: total,
        rewardAmount: sum(open.map(({ reward_amount }) => reward_amount)),
        packageId: answer.prefix_package_id ?? undefined,
      });
    };
  });

  return {
    installment,
    fee,
    pays,
    toggle,
    /** What is left to transfer. */
    due: total - (usesReward ? Math.min(reward, total) : 0),
    reward,
    usesReward,
    setUsesReward,
    pay,
    isSending,
    isUnclear,
    endUnclear: () => {
      setIsUnclear(false);
      beginAnew();
    },
  };
};
