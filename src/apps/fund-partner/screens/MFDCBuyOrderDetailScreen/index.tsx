import { awaitsPayment, inUnits } from '@/core/funds';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { formatDate, inDong } from '@/core/utils';
import { MFOrderDetail } from '@/libs/ui';
import { usePartnerOrder } from '../../logic/usePartnerOrder';

/** What has become of an order for a fund at the partner. */
export const MFDCBuyOrderDetailScreen = () => {
  const { t } = useTranslation();
  const { orderId } = useRouteParams('MFDCBuyOrderDetailScreen');
  const { order, read, activeStep, isDone, isLost, code } = usePartnerOrder('buy', orderId);
  const isDeclared = useAppSelector(({ openROVOV }) => openROVOV.confirmPaymentOrders.includes(orderId));
  const receivedAt = order?.income_transaction?.received_at;
  const isUnpaid = !!order && awaitsPayment(order);
  const traded = <Value,>(value?: Value) => (isDone ? value : undefined);
  return (
    <MFOrderDetail
      type="buy"
      title={t('mf_dc_order.buy_order')}
      read={read}
      steps={[
        {
          label: t('mf_dc_order.status_paid'),
          date: receivedAt ?? order?.created_at,
          isFailed: isLost && !receivedAt,
        },
        {
          label: t('mf_buy_order_detail.trading_date'),
          date: order?.trading_date,
          isDay: true,
          isFailed: isLost,
        },
        { label: t('mf_buy_order_detail.receive_mf_date'), date: order?.trading_date, isDay: true },
      ]}
      // The partner may be at work on it before it is paid.
      activeStep={isUnpaid ? -1 : activeStep}
      facts={[
        [
          t('mf_buy_order_detail.buy_order_value_place'),
          inDong(isDone ? order?.matching_amount : order?.order_amount),
        ],
        [t('mf_dc_order.fee'), inDong(traded(order?.fee_amount))],
        [t('mf_dc_order.unit_price'), inDong(traded(order?.nav))],
        [t('mf_dc_order.units'), inUnits(traded(order?.matching_quantity))],
        [t('mf_dc_order.code'), code],
        [t('common.created_at'), formatDate(order?.created_at) || '--'],
      ]}
      code={code}
      payment={
        isUnpaid && {
          isDeclared,
          open: () => navigate('MFDCPaymentInfoScreen', { id: orderId }),
        }
      }
      testIDScreen="mf_dc_buy_order_detail_screen"
    />
  );
};
