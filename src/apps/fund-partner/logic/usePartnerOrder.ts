import { MFDCPartnerOrderStatus, getMFDCPortfolios, readDCOrder } from '@/core/funds';
import { useFocusedRead, useOnceRead, useWhile } from '@/core/hooks';
import { useLogEvent } from '@/core/tracking';

const { NEW, PROCESSING, SUCCESS, FAILED, EXPIRED } = MFDCPartnerOrderStatus;

/** The last step that an order of this status has reached. */
const REACHED: Record<string, number> = { [PROCESSING]: 0, [FAILED]: 1, [EXPIRED]: 1, [SUCCESS]: 2 };

/** An order at the partner, which is read anew as long as it is under way. */
export const usePartnerOrder = (type: 'buy' | 'sell', orderId: string) => {
  const { data: order, ...read } = useFocusedRead(() => readDCOrder(orderId));
  const status = order?.status ?? '';
  useWhile(status === NEW || status === PROCESSING, read.retry);

  const logEvent = useLogEvent();
  useOnceRead(order, async () => {
    const holdings = await getMFDCPortfolios();
    if (!holdings?.length) return;
    const fund = holdings.find(({ id }) => id === order?.portfolio_id)?.fund;
    logEvent('mf_view_order_detail', {
      asset_code: fund?.code ?? '',
      partner: 'dc',
      type,
      order_status: status,
    });
  });

  return {
    order,
    read,
    activeStep: REACHED[status] ?? -1,
    isDone: status === SUCCESS,
    isLost: status === FAILED || status === EXPIRED,
    code: orderId.slice(-6).toUpperCase(),
  };
};
