import { inUnits } from '@/core/funds';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { formatDate, inDong } from '@/core/utils';
import { MFOrderDetail } from '@/libs/ui';
import { usePartnerOrder } from '../../logic/usePartnerOrder';

/** What has become of a sale at the partner. */
export const MFDCSellOrderDetailScreen = () => {
  const { t } = useTranslation();
  const { orderId } = useRouteParams('MFDCSellOrderDetailScreen');
  const { order, read, activeStep, isDone, isLost, code } = usePartnerOrder('sell', orderId);
  const traded = (amount?: number | null) => inDong(isDone ? amount : undefined);
  return (
    <MFOrderDetail
      type="sell"
      title={t('mf_dc_order.sell_order')}
      read={read}
      steps={[
        { label: t('mf_dc_order.status_blocked'), date: order?.cut_off_time },
        {
          label: t('mf_sell_order_detail.trading_date'),
          date: order?.trading_date,
          isDay: true,
          isFailed: isLost,
        },
        { label: t('mf_sell_order_detail.estimated_receive_cash_date'), date: order?.cash_date, isDay: true },
      ]}
      activeStep={activeStep}
      facts={[
        [t('mf_dc_order.units'), inUnits(isDone ? order?.matching_quantity : order?.order_quantity)],
        [t('mf_dc_order.unit_price'), traded(order?.nav)],
        [t('mf_dc_order.fee'), traded(order?.fee_amount)],
        [t('mf_sell_order_detail.tax_label'), traded(order?.tax)],
        [t('mf_sell_order_detail.receive_amount_label'), traded(order?.receive_amount)],
        [t('mf_dc_order.code'), code],
        [t('common.created_at'), formatDate(order?.created_at) || '--'],
        [t('mf_sell_order_detail.withdraw_source'), t('mf_sell_order_detail.bank_account')],
      ]}
      code={code}
      testIDScreen="mf_dc_sell_order_detail_screen"
    />
  );
};
