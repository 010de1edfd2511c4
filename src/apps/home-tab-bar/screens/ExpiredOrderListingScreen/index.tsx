import { usePaginatedList } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { WPendingOrder } from '@/libs/ui';
import { EXPIRED_ORDERS } from '../../api/pendingOrders';
import { PendingOrderList } from '../../components/pending-orders/PendingOrderList';
import { ownOrderRow } from '../../logic/pendingOrders';

const ID = 'expired_order_listing_screen';

/** Orders that ended because nobody paid for them. */
export const ExpiredOrderListingScreen = () => {
  const { t } = useTranslation();
  const pages = usePaginatedList(EXPIRED_ORDERS, {
    parseVariables: (page, limit) => ({ page, limit }),
    parseData: ({ expired_orders }) => expired_orders,
  });
  return (
    <PendingOrderList
      title={t('portfolio.expired')}
      what={t('portfolio.expired_orders')}
      pages={pages}
      cards={(pages.data?.docs ?? []).map((order) => (
        <WPendingOrder key={order.id} item={ownOrderRow(order)} variant="expired" testIDScreen={ID} />
      ))}
      testIDScreen={ID}
    />
  );
};
