import { useState } from 'react';
import { goBack, navigate, useCloseScreen } from '@/core/navigation';
import { cancelFRSOrderNotifer, type Submitted } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STPinInputTemplate, STPinInputTemplateForOrderMS, STUnclearOrder } from '@/libs/ui';

interface CancelPinProps {
  orderId: string;
  /** Which service the order is cancelled at. */
  Template: typeof STPinInputTemplate | typeof STPinInputTemplateForOrderMS;
  cancel: (pin: string) => Promise<Submitted<true>>;
}

/** The PIN cancels an order; its open detail is told, and shows itself anew. */
export const CancelPin = ({ orderId, Template, cancel }: CancelPinProps) => {
  const { t } = useTranslation();
  const closeScreen = useCloseScreen();
  const [isUnclear, setIsUnclear] = useState(false);
  const finish = (submitted?: Submitted<true>) => {
    if (!submitted?.done) return setIsUnclear(true);
    cancelFRSOrderNotifer.notify({ orderId });
    return closeScreen();
  };
  if (isUnclear) return <STUnclearOrder title={t('stock.unclear_order.cancelling_title')} onPress={goBack} />;
  return (
    <Template
      titleForErrorPopup="stock.cancel_ws_order.cancel_order_error"
      onBack={goBack}
      onSubmit={cancel}
      onSuccess={finish}
      onTryAgainPress={goBack}
      handleForgetPin={() => navigate('ForgotPinCodeScreen', { fromScreen: 'STFRSCancelOrderPincode' })}
    />
  );
};
