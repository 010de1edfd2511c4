import { useEffect, useState } from 'react';
import { useLatest } from '@/core/utils/useLatest';
import { usePaymentMethod, type PaymentMethod } from './usePaymentMethod';
import { WPaymentMethods, type WPaymentMethodsProps } from './WPaymentMethods';

type Look = Omit<WPaymentMethodsProps, 'method' | 'balance' | 'onRetry' | 'isShort' | 'choose' | 'isFixed'>;

export interface WPaymentMethodSelectionProps extends Look {
  disabledFlexibleMethod?: boolean;
  paymentAmount?: number;
  /** What the owner wants to see selected. */
  selectedMethod?: PaymentMethod;
  onChangeMethod?: (method: PaymentMethod) => void;
}

/**
 * How money moves: by the flexible-savings balance, which it reads itself, or by the bank. It reports the way whenever the
 * amount or the balance changes. A screen that takes money from the savings asks `usePaymentMethod` itself: there may be
 * no way yet.
 */
export const WPaymentMethodSelection = ({
  hasFlexibleMethod = true,
  disabledFlexibleMethod = false,
  paymentAmount = 0,
  onChangeMethod,
  selectedMethod,
  ...look
}: WPaymentMethodSelectionProps) => {
  const { ways } = usePaymentMethod({ hasFlexibleMethod, disabledFlexibleMethod, paymentAmount });
  const { method, balance, isShort, choose } = ways;

  const [wanted, setWanted] = useState<PaymentMethod>();
  if (selectedMethod !== wanted) {
    setWanted(selectedMethod);
    if (selectedMethod) choose(selectedMethod);
  }

  const report = useLatest(() => method && onChangeMethod?.(method));
  const situation = [isShort, hasFlexibleMethod, paymentAmount, balance, !!method].join();
  useEffect(() => void report.current(), [situation, report]);

  const press = (pressed: PaymentMethod) => {
    choose(pressed);
    onChangeMethod?.(pressed);
  };
  return <WPaymentMethods {...ways} {...look} choose={press} />;
};
