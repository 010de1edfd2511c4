import { useRouteParams } from '@/core/navigation';
import { STPinInputTemplate } from '@/libs/ui';
import { cancelTransaction } from '../api/cancelling';
import { CancelPin } from '../components/CancelPin';

/** Cancels an order of the older service. */
export const STFRSCancelOrderPincode = () => {
  const { orderId, orderType } = useRouteParams('STFRSCancelOrderPincode');
  return (
    <CancelPin
      orderId={orderId}
      Template={STPinInputTemplate}
      cancel={(pin) => cancelTransaction(orderType, orderId, pin)}
    />
  );
};
