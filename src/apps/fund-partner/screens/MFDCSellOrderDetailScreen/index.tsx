import { inUnits } from '@/core/funds';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { deductedDong, formatDate, inDong } from '@/core/utils';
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
      title={t('mf_dc_order.sell_order')}
      read={read}
      steps={[
        { label: t('mf_dc_order.status_blocked'), date: order?.cut_off_time },
        { label: t('mf_dc_order.trading_date'), date: order?.trading_date, isFailed: isLost },
        { label: t('mf_dc_order.receive_money'), date: order?.cash_date },
      ]}
      activeStep={activeStep}
      facts={[
        [t('mf_dc_order.units'), inUnits(isDone ? order?.matching_quantity : order?.order_quantity)],
        [t('mf_dc_order.unit_price'), traded(order?.nav)],
        [t('mf_dc_order.fee'), deductedDong(isDone ? order?.fee_amount : undefined)],
        [t('mf_dc_order.tax'), deductedDong(isDone ? order?.tax : undefined)],
        [t('mf_dc_order.received'), traded(order?.receive_amount)],
        [t('mf_dc_order.code'), code],
        [t('common.created_at'), formatDate(order?.created_at) || '--'],
        [t('common.withdraw_source'), t('common.bank_account')],
      ]}
      code={code}
      testIDScreen="mf_dc_sell_order_detail_screen"
    />
  );
};
