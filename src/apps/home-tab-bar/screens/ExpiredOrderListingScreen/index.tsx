import { usePaginatedList } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { SCREEN_PADDING_HORIZONTAL, WPendingOrderUI } from '@/libs/ui';
import { EXPIRED_ORDERS } from '../../api/pendingOrders';
import { PendingOrderList } from '../../components/pending-orders/PendingOrderList';
import { ownOrderRow, type OwnOrder } from '../../logic/pendingOrders';

const ID = 'expired_order_listing_screen';

/** There is nothing left to pay: the order's own page tells how it ended. */
const ExpiredOrder = ({ order }: { order: OwnOrder }) => {
  const item = ownOrderRow(order);
  const open = () =>
    item.type === 'fs'
      ? navigate('FSTransactionDetailScreen', { depositWithdrawId: order.deposit_withdraw?.id ?? '' })
      : navigate('MFBuyOrderDetailScreen', { orderId: order.id ?? '' });
  return (
    <WPendingOrderUI
      item={item}
      onPressItem={open}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      testIDScreen={ID}
    />
  );
};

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
      emptyMessage={t('portfolio.no_expired')}
      what={t('portfolio.expired_orders')}
      pages={pages}
      cards={(pages.data?.docs ?? []).map((order) => (
        <ExpiredOrder key={order.id} order={order} />
      ))}
      testIDScreen={ID}
    />
  );
};
