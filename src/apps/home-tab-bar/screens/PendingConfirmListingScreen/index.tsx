import { useTranslation } from '@/core/texts';
import { WPendingOrder } from '@/libs/ui';
import { PENDING_CONFIRMATION_ORDERS } from '../../api/pendingOrders';
import { PendingOrderList } from '../../components/pending-orders/PendingOrderList';
import { ownOrderRow } from '../../logic/pendingOrders';
import { usePendingOrderPages } from '../../logic/usePendingOrderPages';

const ID = 'pending_confirm_listing_screen';

/** Orders that are paid and wait for confirmation. */
export const PendingConfirmListingScreen = () => {
  const { t } = useTranslation();
  const pages = usePendingOrderPages(PENDING_CONFIRMATION_ORDERS, 'WAITING_CONFIRMATION');
  return (
    <PendingOrderList
      title={t('portfolio.pending_confirm')}
      emptyMessage={t('portfolio.no_pending_confirm')}
      pages={pages}
      cards={(pages.data?.docs ?? []).map((order) => (
        <WPendingOrder key={order.id} item={ownOrderRow(order)} variant="confirm" testIDScreen={ID} />
      ))}
      testIDScreen={ID}
    />
  );
};
