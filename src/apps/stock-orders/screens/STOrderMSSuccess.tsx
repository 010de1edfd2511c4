import { useRouteParams } from '@/core/navigation';
import { OrderResult } from '../components/OrderResult';

/** The result of an order of the own account. Its service tells prices in dong. */
export const STOrderMSSuccess = () => {
  const { stockPrice = 0, ...result } = useRouteParams('STOrderMSSuccess');
  return <OrderResult {...result} stockPrice={stockPrice / 1000} />;
};
