import { useEffect } from 'react';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';

interface Order {
  status: string | null;
  code: string | null;
}

const ENDED = ['success', 'cancelled'];

/** An order that is read anew as long as it is under way. */
export const useOrder = <Read extends Order>(
  type: 'buy' | 'sell',
  read: () => Promise<Read | null | undefined>,
) => {
  const { data: order, ...reading } = useFocusedRead(read);
  useWhile(!!order?.status && !ENDED.includes(order.status), reading.retry);

  const logEvent = useLogEvent();
  const logView = useLatest(() =>
    logEvent('mf_view_order_detail', {
      asset_code: order?.code ?? '',
      partner: 'mavelo',
      type,
      order_status: order?.status ?? '',
    }),
  );
  const isRead = !!order;
  useEffect(() => {
    if (isRead) logView.current();
  }, [isRead, logView]);
  return { order, reading };
};
