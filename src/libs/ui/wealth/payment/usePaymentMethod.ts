import { useEffect, useState } from 'react';
import { useGetFsWithdrawableAmount } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLatest } from '@/core/utils/useLatest';

/** "flexible_savings": from or to the flexible-savings balance. Orders carry these values. */
export type PaymentMethod = 'flexible_savings' | 'bank_transfer';

export interface PaymentMethodRules {
  hasFlexibleMethod: boolean;
  disabledFlexibleMethod: boolean;
  paymentAmount: number;
  /** What the owner wants to see selected. */
  selectedMethod?: PaymentMethod;
  onChangeMethod?: (method: PaymentMethod) => void;
}

/** The balance that a payment can be taken from: 0 until it is known. */
const useFlexibleBalance = () => {
  const { tx } = useTranslation();
  const { getFsWithdrawableAmount } = useGetFsWithdrawableAmount();
  const [balance, setBalance] = useState(0);
  const load = useLatest(async () => {
    const { data, error } = await getFsWithdrawableAmount();
    const amount = data?.fs_withdrawable_amount?.amount;
    if (amount) setBalance(amount);
    if (error) showError(tx(error.graphQLErrors?.[0]?.message ?? 'common.error'));
  });
  useEffect(() => void load.current(), [load]);
  return balance;
};

/**
 * The method of a payment. It is chosen anew, and reported, whenever the amount or the balance changes. What the
 * customer has chosen for an amount stands when the balance comes late, unless it is too small.
 */
export const usePaymentMethod = (rules: PaymentMethodRules) => {
  const { hasFlexibleMethod, disabledFlexibleMethod, paymentAmount, selectedMethod } = rules;
  const balance = useFlexibleBalance();
  const [method, setMethod] = useState<PaymentMethod>('flexible_savings');

  const [wanted, setWanted] = useState<PaymentMethod>();
  if (selectedMethod !== wanted) {
    setWanted(selectedMethod);
    if (selectedMethod) setMethod(selectedMethod);
  }

  const isShort = disabledFlexibleMethod || paymentAmount > balance;
  const hasEnough = hasFlexibleMethod && !isShort;
  const [choice, setChoice] = useState<{ method: PaymentMethod; amount: number }>();
  const stands = choice?.amount === paymentAmount && (hasEnough || choice.method === 'bank_transfer');
  const usual = hasEnough && paymentAmount ? 'flexible_savings' : 'bank_transfer';
  const automatic = stands ? choice.method : usual;
  const situation = [isShort, hasFlexibleMethod, paymentAmount, balance].join();
  const [decided, setDecided] = useState<string>();
  if (situation !== decided) {
    setDecided(situation);
    setMethod(automatic);
  }

  const report = useLatest((chosen = automatic) => rules.onChangeMethod?.(chosen));
  useEffect(() => report.current(), [situation, report]);

  const choose = (chosen: PaymentMethod) => {
    setChoice({ method: chosen, amount: paymentAmount });
    setMethod(chosen);
    report.current(chosen);
  };

  return { method, balance, isShort, choose };
};
