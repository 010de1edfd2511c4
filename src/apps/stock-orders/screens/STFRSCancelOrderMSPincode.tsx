import { STOrderStatus } from '@/core/constants/stock';
import { useRouteParams } from '@/core/navigation';
import { STPinInputTemplateForOrderMS } from '@/libs/ui';
import { cancelOrder } from '../api/cancelling';
import { CancelPin } from '../components/CancelPin';

/** Cancels an order of the order service that still waits. */
export const STFRSCancelOrderMSPincode = () => {
  const { orderId, orderStatus } = useRouteParams('STFRSCancelOrderMSPincode');
  const cancel = async (pin: string) =>
    orderStatus === STOrderStatus.QUEUED
      ? cancelOrder(orderId, pin)
      : { error: true, message: 'not_queue_order' };
  return <CancelPin orderId={orderId} Template={STPinInputTemplateForOrderMS} cancel={cancel} />;
};
