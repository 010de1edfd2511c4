import { useEffect, useState } from 'react';
import { useFlexibleBalance } from '@/core/savings';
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

/**
 * The method of a payment. It is chosen anew, and reported, whenever the amount or the balance changes. What the
 * customer has chosen for an amount stands when the balance comes late, unless it is too small.
 */
export const usePaymentMethod = (rules: PaymentMethodRules) => {
  const { hasFlexibleMethod, disabledFlexibleMethod, paymentAmount, selectedMethod } = rules;
  const { balance, retry } = useFlexibleBalance();
  const [choice, setChoice] = useState<{ method: PaymentMethod; amount: number }>();
  const choose = (method: PaymentMethod) => setChoice({ method, amount: paymentAmount });

  const [wanted, setWanted] = useState<PaymentMethod>();
  if (selectedMethod !== wanted) {
    setWanted(selectedMethod);
    if (selectedMethod) choose(selectedMethod);
  }

  const isShort = disabledFlexibleMethod || paymentAmount > (balance ?? 0);
  const canUseBalance = hasFlexibleMethod && !isShort;
  const automatic = canUseBalance && paymentAmount ? 'flexible_savings' : 'bank_transfer';
  const stands = choice?.amount === paymentAmount && (canUseBalance || choice.method === 'bank_transfer');
  const method = stands ? choice.method : automatic;

  const report = useLatest(() => rules.onChangeMethod?.(method));
  const situation = [isShort, hasFlexibleMethod, paymentAmount, balance].join();
  useEffect(() => void report.current(), [situation, report]);

  const press = (pressed: PaymentMethod) => {
    choose(pressed);
    rules.onChangeMethod?.(pressed);
  };
  return { method, balance, onRetry: retry, isShort, choose: press };
};
