import { useRouteParams } from '@/core/navigation';
import { OrderResult } from '../components/OrderResult';
import { shortId } from '../logic/orderDetail';

/** The result of an order of the own account. Its service tells prices in dong; its number is that of the order's page. */
export const STOrderMSSuccess = () => {
  const { stockPrice = 0, orderId, ...result } = useRouteParams('STOrderMSSuccess');
  return <OrderResult {...result} orderId={shortId(orderId)} stockPrice={stockPrice / 1000} />;
};
