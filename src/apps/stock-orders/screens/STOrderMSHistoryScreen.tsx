import { useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { OrderHistory } from '../components/OrderHistory';

/** The customer's orders of one stock. */
export const STOrderMSHistoryScreen = () => {
  const isBrokerHidden = useAppSelector(({ stock }) => !!stock.disabledStockFeatures.disableACBS);
  return <OrderHistory {...useRouteParams('STOrderMSHistoryScreen')} isBrokerHidden={isBrokerHidden} />;
};
