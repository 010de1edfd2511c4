import { inUnits } from '@/core/funds';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { formatDate, inDong } from '@/core/utils';
import { MFOrderDetail, WWarningBox } from '@/libs/ui';
import { readSellOrder } from '../../api/orders';
import { useOrder } from '../../logic/useOrder';

const STATUSES = ['blocked', 'submitted', 'traded', 'withdrawing', 'success'];

/** What has become of a sale. */
export const MFSellOrderDetailScreen = () => {
  const { t } = useTranslation();
  const { orderId } = useRouteParams('MFSellOrderDetailScreen');
  const { order, reading } = useOrder('sell', (isRepeated) => readSellOrder(orderId, isRepeated));
  const { blocked_at, traded_at, confirmed_at } = order?.batch_info ?? {};
  const isDone = order?.status === 'success';
  const isSold = isDone || order?.status === 'withdrawing';
  const isToBank = order?.receive_method === 'bank_transfer';
  return (
    <MFOrderDetail
      type="sell"
      title={t('mf_sell_order_detail.title')}
      read={reading}
      steps={[
        { label: t('mf_sell_order_detail.status_blocked'), date: blocked_at },
        { label: t('mf_sell_order_detail.status_submitted'), date: blocked_at },
        { label: t('mf_sell_order_detail.status_traded'), date: traded_at },
        {
          label: t('mf_sell_order_detail.status_withdrawing'),
          date: order?.executed_at ?? confirmed_at,
          isDay: !order?.executed_at,
        },
        { label: t('mf_sell_order_detail.status_success'), date: isDone ? order.approved_at : undefined },
      ]}
      activeStep={STATUSES.indexOf(order?.status ?? '')}
      facts={[
        [t('mf_sell_order_detail.total_units'), inUnits(order?.total_units)],
        [t('mf_sell_order_detail.unit_price'), inDong(isDone ? order.unit_price : undefined)],
        [t('mf_sell_order_detail.fee_amount'), inDong(isSold ? order.fee_amount : undefined)],
        [t('mf_sell_order_detail.tax_amount'), inDong(isSold ? order.tax_amount : undefined)],
        [t('mf_sell_order_detail.total_amount'), inDong(isDone ? order.total_amount : undefined)],
        [t('mf_sell_order_detail.code'), order?.code ?? '--'],
        [t('mf_sell_order_detail.created_at'), formatDate(order?.created_at) || '--'],
        [t('mf_sell_order_detail.executed_at'), formatDate(order?.executed_at) || '--'],
        [
          t('mf_sell_order_detail.receiving_source'),
          order?.receive_method &&
            t(
              isToBank
                ? 'mf_sell_order_detail.receiving_source_bank_transfer'
                : 'mf_sell_order_detail.receiving_source_flexible_savings',
            ),
        ],
      ]}
      code={order?.code}
      testIDScreen="mf_sell_order_detail_screen"
    >
      {isToBank ? (
        <WWarningBox marginTop={16} text={t('mf_sell_order_detail.receiving_source_bank_transfer_note')} />
      ) : null}
    </MFOrderDetail>
  );
};
