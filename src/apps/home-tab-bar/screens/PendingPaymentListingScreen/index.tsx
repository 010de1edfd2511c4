import { useTranslation } from '@/core/texts';
import { WDCPendingOrder, WPendingOrder } from '@/libs/ui';
import { PENDING_PAYMENT_ORDERS } from '../../api/pendingOrders';
import { PendingOrderList } from '../../components/pending-orders/PendingOrderList';
import { ownOrderRow } from '../../logic/pendingOrders';
import { usePendingOrderPages } from '../../logic/usePendingOrderPages';
import { usePartnerOrders } from './usePartnerOrders';

const ID = 'pending_payment_listing_screen';

/** Orders that wait for the customer's transfer: those at the fund partner first. */
export const PendingPaymentListingScreen = () => {
  const { t } = useTranslation();
  const partnerOrders = usePartnerOrders();
  const pages = usePendingOrderPages(PENDING_PAYMENT_ORDERS, 'WAITING_PAYMENT');
  return (
    <PendingOrderList
      title={t('portfolio.pending_payment')}
      emptyMessage={t('portfolio.no_pending_payment')}
      pages={pages}
      cards={[
        ...partnerOrders.map(({ order, fund }) => (
          <WDCPendingOrder key={order.id} item={order} fund={fund ?? undefined} testIDScreen={ID} />
        )),
        ...(pages.data?.docs ?? []).map((order) => (
          <WPendingOrder key={order.id} item={ownOrderRow(order)} variant="payment" testIDScreen={ID} />
        )),
      ]}
      testIDScreen={ID}
    />
  );
};
