import { useTranslation } from '@/core/texts';
import { WDCPendingOrder, WPendingOrder, type ListPages } from '@/libs/ui';
import { PENDING_PAYMENT_ORDERS } from '../../api/pendingOrders';
import { PendingOrderList } from '../../components/pending-orders/PendingOrderList';
import { ownOrderRow } from '../../logic/pendingOrders';
import { usePendingOrderPages } from '../../logic/usePendingOrderPages';
import { usePartnerOrders } from './usePartnerOrders';

const ID = 'pending_payment_listing_screen';

/** One list of what two servers know: there is nothing only when both say so, and what is missing can be read again. */
const asOneList = (
  own: ReturnType<typeof usePendingOrderPages>,
  partner: ReturnType<typeof usePartnerOrders>,
): ListPages => {
  const states = [own.state, partner.state];
  const isIncomplete = states.includes('failed');
  const { docs = [], total = 0 } = own.data ?? {};
  const hasRows = partner.orders.length > 0 || docs.length > 0;
  // What is missing is told of at the end: a silent partner keeps nobody from the next own orders.
  const isEndMissing = isIncomplete && hasRows && docs.length >= total;
  const retry = async () => {
    if (partner.state === 'failed') void partner.retry();
    if (own.state === 'failed') await own.loadFirstTime();
  };
  return {
    ...own,
    state: isIncomplete ? 'failed' : states.includes('loading') ? 'loading' : 'read',
    isMoreUnread: own.isMoreUnread || isEndMissing,
    // An empty list tells of its end each time it is drawn: only the customer asks again there.
    loadMore: isEndMissing ? retry : own.loadMore,
    loadFirstTime: retry,
    refresh: () => {
      void partner.retry();
      return own.refresh();
    },
  };
};

/** Orders that wait for the customer's transfer: those at the fund partner first. */
export const PendingPaymentListingScreen = () => {
  const { t } = useTranslation();
  const partner = usePartnerOrders();
  const pages = usePendingOrderPages(PENDING_PAYMENT_ORDERS, 'WAITING_PAYMENT');
  return (
    <PendingOrderList
      title={t('portfolio.pending_payment')}
      emptyMessage={t('portfolio.no_pending_payment')}
      pages={asOneList(pages, partner)}
      cards={[
        ...partner.orders.map(({ order, fund }) => (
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
