import { useState } from 'react';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { requestBrokerCode, type Submitted } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STOTPTemplate, STUnclearOrder } from '@/libs/ui';
import { cancelBrokerOrder } from '../api/cancelling';

/** A code from an SMS cancels an order at the broker. */
export const STCancelOTPScreen = () => {
  const { t } = useTranslation();
  const order = useRouteParams('STCancelOTPScreen');
  const [isUnclear, setIsUnclear] = useState(false);
  const finish = (submitted?: Submitted<true>) => {
    if (!submitted?.done) return setIsUnclear(true);
    return replaceSteps(['STCancelOTPScreen'], 'STOrderSuccess', {
      kindOfOrder: 'LO',
      orderType: 'Cancel',
      bidaskType: order.bidaskType,
      stockQuantity: order.stockQuantity,
      stockPrice: (order.stockPrice ?? 0) / 1000,
      amount: order.amount,
      orderId: order.orderId,
      stockCode: order.stockCode,
    });
  };
  if (isUnclear) return <STUnclearOrder title={t('stock.unclear_order.cancelling_title')} onPress={goBack} />;
  return (
    <STOTPTemplate
      errorAlertTitle={t('stock.cancel_ws_order.cancel_order_error')}
      onRequestOTP={requestBrokerCode}
      onSubmit={(code) => cancelBrokerOrder(order.orderId, code)}
      onSuccess={finish}
    />
  );
};
