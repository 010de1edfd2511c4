import { useEffect, useState } from 'react';
import { useLazyWQuery } from '@/core/graphql';
import { showApiError } from '@/core/toast';
import { BUY_ORDER, INVESTMENT_PACKAGE } from '../../api/pendingOrders';

interface PendingOrder {
  amount?: number | null;
  code?: string | null;
  created_at?: string | null;
  partner_source?: string | null;
}

/** An order that waits for confirmation, read when the screen opens: an own fund order, or savings. */
export const usePendingOrder = ({ type, id }: { type: string; id: string }) => {
  const [order, setOrder] = useState<PendingOrder>();
  const [readBuyOrder] = useLazyWQuery(BUY_ORDER, { onError: showApiError });
  const [readPackage] = useLazyWQuery(INVESTMENT_PACKAGE, { onError: showApiError });

  const read = async (): Promise<PendingOrder | undefined> => {
    const variables = { id };
    if (type === 'mf') {
      const found = (await readBuyOrder({ variables })).data?.buy_order;
      return found ? { ...found, amount: found.total_amount } : undefined;
    }
    const found = (await readPackage({ variables })).data?.investment_package;
    return found
      ? { partner_source: found.partner_source, code: found.package_id, ...found.transactions?.[0] }
      : undefined;
  };

  useEffect(() => {
    void read().then(setOrder);
    // The order is read once.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return order;
};
