import { useEffect, useState } from 'react';
import { useFlexibleBalance } from '@/core/savings';
import { PATIENCE } from '@/core/utils';

/** "flexible_savings": from or to the flexible-savings balance. Orders carry these values. */
export type PaymentMethod = 'flexible_savings' | 'bank_transfer';

export interface PaymentMethodRules {
  /** What is left to pay, in dong. */
  paymentAmount: number;
  hasFlexibleMethod?: boolean;
  hasBankTransferMethod?: boolean;
  disabledFlexibleMethod?: boolean;
  /** The savings are proposed where they cover this much by themselves; else what is left to pay. */
  wholeAmount?: number;
}

interface Mark {
  /** Nothing when the marked one can't pay any more: then it takes a press. */
  method?: PaymentMethod;
  amount: number;
  isPressed?: boolean;
}

/** Whether something still loads after so long that nobody should wait for it. */
const useIsLate = (isLoading: boolean) => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isLoading]);
  return isLate;
};

/**
 * How something is paid, for `WPaymentMethods`. Nothing is marked, and so nothing can be confirmed, until the balance is
 * read, has failed or is late, or the customer has pressed a way. From then on only a press moves the mark: no balance that
 * comes later or is read anew does. It stands for another amount, too, as long as it can pay that.
 */
export const usePaymentMethod = ({
  paymentAmount,
  hasFlexibleMethod = true,
  hasBankTransferMethod = true,
  disabledFlexibleMethod = false,
  wholeAmount = paymentAmount,
}: PaymentMethodRules) => {
  const { balance, isLoading, retry, refetch } = useFlexibleBalance();
  const [mark, setMark] = useState<Mark>();

  const isShort = disabledFlexibleMethod || paymentAmount > (balance ?? 0);
  const canPay = { flexible_savings: hasFlexibleMethod && !isShort, bank_transfer: hasBankTransferMethod };
  const isLate = useIsLate(isLoading);
  const isOpen = isLoading && !isLate && hasFlexibleMethod && !disabledFlexibleMethod;

  const propose = (): Mark | undefined => {
    if (!paymentAmount || isOpen) return undefined;
    const isCovered = canPay.flexible_savings && wholeAmount <= (balance ?? 0);
    const other = hasBankTransferMethod ? 'bank_transfer' : undefined;
    return { method: isCovered ? 'flexible_savings' : other, amount: paymentAmount };
  };
  const settle = () => {
    const stands = !!mark?.method && canPay[mark.method];
    if (mark?.amount !== paymentAmount)
      return mark && stands ? { ...mark, amount: paymentAmount } : propose();
    return stands || !mark.method ? mark : { amount: paymentAmount };
  };
  const settled = settle();
  if (settled !== mark) setMark(settled);

  const onRetry = () => {
    if (!mark?.isPressed) setMark(undefined);
    retry?.();
  };
  return {
    /** For `WPaymentMethods`. */
    ways: {
      method: settled?.method ?? (paymentAmount ? undefined : ('bank_transfer' as const)),
      balance,
      onRetry: retry && onRetry,
      isShort,
      hasFlexibleMethod,
      hasBankTransferMethod,
      choose: (method: PaymentMethod) => setMark({ method, amount: paymentAmount, isPressed: true }),
    },
    /** For who is refused: the savings may have been spent elsewhere. */
    readBalance: () => void refetch(),
  };
};
