import { useRouteParams } from '@/core/navigation';
import { OrderResult } from '../components/OrderResult';

/** The result of an order at the broker, or at the older service of the own account. */
export const STOrderSuccess = () => <OrderResult {...useRouteParams('STOrderSuccess')} />;
