import { usePaymentMethod, type PaymentMethodRules } from './usePaymentMethod';
import { WPaymentMethods, type WPaymentMethodsProps } from './WPaymentMethods';

type Look = Omit<WPaymentMethodsProps, 'method' | 'balance' | 'onRetry' | 'isShort' | 'choose'>;

export interface WPaymentMethodSelectionProps extends Partial<PaymentMethodRules>, Look {}

/** How money moves: by the flexible-savings balance, which it reads itself, or by the bank. */
export const WPaymentMethodSelection = ({
  hasFlexibleMethod = true,
  disabledFlexibleMethod = false,
  paymentAmount = 0,
  onChangeMethod,
  selectedMethod,
  ...look
}: WPaymentMethodSelectionProps) => {
  const choice = usePaymentMethod({
    hasFlexibleMethod,
    disabledFlexibleMethod,
    paymentAmount,
    selectedMethod,
    onChangeMethod,
  });
  return <WPaymentMethods {...look} {...choice} hasFlexibleMethod={hasFlexibleMethod} />;
};
