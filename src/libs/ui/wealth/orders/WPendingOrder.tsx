import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { WPendingOrderUI, type PendingOrderItem } from './WPendingOrderUI';

export interface WPendingOrderProps {
  item?: Partial<PendingOrderItem>;
  /** The group that the card stands in: "payment" or "confirm"; in any other it opens nothing. */
  variant?: string;
  testIDScreen?: string;
}

const openPayment = ({ id = '', type }: Partial<PendingOrderItem> = {}) => {
  if (type === 'dc') navigate('MFDCPaymentInfoScreen', { id });
  if (type === 'fs' || type === 'mf') navigate('PaymentInfoScreen', { id, type });
  if (type === 'ts') navigate('TSBankMethodInfoScreen', { id, type, canGoBack: true });
};

/** The card of an order that waits for money; it opens the payment screen of its product. */
export const WPendingOrder = ({ item, variant, testIDScreen }: WPendingOrderProps) => {
  const { t } = useTranslation();
  const mustPay = variant === 'payment' && !item?.confirmed_payment;
  return (
    <WPendingOrderUI
      item={item}
      label={mustPay ? t('pending_order.payment') : t('pending_order.detail')}
      onPressItem={variant === 'payment' || variant === 'confirm' ? openPayment : undefined}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      testIDScreen={testIDScreen}
    />
  );
};
