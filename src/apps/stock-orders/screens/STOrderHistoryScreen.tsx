import { useRouteParams } from '@/core/navigation';
import { OrderHistory } from '../components/OrderHistory';

/** The own account's orders of all stocks, and those of one stock at the broker. */
export const STOrderHistoryScreen = () => (
  <OrderHistory {...useRouteParams('STOrderHistoryScreen')} isOfAllStocks />
);
