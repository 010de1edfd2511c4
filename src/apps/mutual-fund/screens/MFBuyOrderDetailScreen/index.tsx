import { inUnits } from '@/core/funds';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { formatDate, inDong } from '@/core/utils';
import { MFOrderDetail } from '@/libs/ui';
import { readBuyOrder } from '../../api/orders';
import { useOrder } from '../../logic/useOrder';

const STATUSES = ['waiting', 'blocked', 'submitted', 'traded', 'success'];

/** What has become of a buy. */
export const MFBuyOrderDetailScreen = () => {
  const { t } = useTranslation();
  const { orderId } = useRouteParams('MFBuyOrderDetailScreen');
  const { order, reading } = useOrder('buy', (isRepeated) => readBuyOrder(orderId, isRepeated));
  const { blocked_at, traded_at, confirmed_at } = order?.batch_info ?? {};
  const isDone = order?.status === 'success';
  const isUnpaid = order?.status === 'waiting' && !order.approved_at;
  return (
    <MFOrderDetail
      type="buy"
      title={t('mf_buy_order_detail.title')}
      read={reading}
      steps={[
        {
          label: t('mf_buy_order_detail.status_waiting'),
          date: order?.approved_at,
          isFailed: order?.status === 'cancelled',
        },
        { label: t('mf_buy_order_detail.status_blocked'), date: blocked_at },
        { label: t('mf_buy_order_detail.status_submitted'), date: blocked_at },
        { label: t('mf_buy_order_detail.status_traded'), date: traded_at },
        {
          label: t('mf_buy_order_detail.status_success'),
          date: isDone ? order.executed_at : confirmed_at,
          isDay: !isDone,
        },
      ]}
      activeStep={isUnpaid ? -1 : STATUSES.indexOf(order?.status ?? '')}
      facts={[
        [t('mf_buy_order_detail.total_amount'), inDong(order?.total_amount)],
        [t('mf_buy_order_detail.fee_amount'), inDong(order?.fee_amount)],
        [t('mf_buy_order_detail.unit_price'), inDong(isDone ? order.unit_price : undefined)],
        [t('mf_buy_order_detail.total_units'), inUnits(isDone ? order.total_units : undefined)],
        [t('mf_buy_order_detail.code'), order?.code ?? '--'],
        [t('mf_buy_order_detail.created_at'), formatDate(order?.created_at) || '--'],
        [t('mf_buy_order_detail.executed_at'), formatDate(order?.executed_at) || '--'],
      ]}
      code={order?.code}
      payment={
        isUnpaid && {
          isDeclared: !!order.confirmed_payment,
          open: () => navigate('PaymentInfoScreen', { id: orderId, type: 'mf' }),
        }
      }
      testIDScreen="mf_buy_order_detail_screen"
    />
  );
};
