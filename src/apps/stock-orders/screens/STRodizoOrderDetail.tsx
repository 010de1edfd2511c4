import { RODIZO_TRANSACTION_STATUS } from '@/core/constants/stock';
import { push, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { DetailRows } from '../components/detail/DetailRows';
import { STTransHeaderSection } from '../components/detail/STTransHeaderSection';
import { fromPartner, getCorrespondingStockOrderData, rowsOf } from '../logic/orderDetail';

/** An order at the partner. It is placed and cancelled on the partner's own pages. */
export const STRodizoOrderDetail = () => {
  const { t } = useTranslation();
  const order = useRouteParams('STRodizoOrderDetail');
  const rows = order.order_id
    ? rowsOf(getCorrespondingStockOrderData(fromPartner(order), t, { partner: 'FNV' }))
    : [];
  return (
    <STTransHeaderSection
      stockCode={order.symbol}
      status={RODIZO_TRANSACTION_STATUS[order.order_status ?? '']}
      onWatchStockPress={() =>
        push('STStockDetailScreen', { code: order.symbol ?? '', fromScreen: 'STRodizoOrderDetail' })
      }
    >
      <DetailRows rows={rows} />
    </STTransHeaderSection>
  );
};
