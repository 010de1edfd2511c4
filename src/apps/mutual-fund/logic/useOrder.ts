import { useFocusedRead, useOnceRead, useWhile } from '@/core/hooks';
import { useLogEvent } from '@/core/tracking';

interface Order {
  status: string | null;
  code: string | null;
}

const ENDED = ['success', 'cancelled'];

/** An order that is read anew as long as it is under way. */
export const useOrder = <Read extends Order>(
  type: 'buy' | 'sell',
  read: (isRepeated: boolean) => Promise<Read | null | undefined>,
) => {
  const { data: order, ...reading } = useFocusedRead(read);
  useWhile(!!order?.status && !ENDED.includes(order.status), reading.repeat);

  const logEvent = useLogEvent();
  useOnceRead(order, () =>
    logEvent('mf_view_order_detail', {
      asset_code: order?.code ?? '',
      partner: 'mavelo',
      type,
      order_status: order?.status ?? '',
    }),
  );
  return { order, reading };
};
