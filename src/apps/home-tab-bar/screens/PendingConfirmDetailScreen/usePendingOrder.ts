import { useEffect } from 'react';
import { useLazyWQuery } from '@/core/graphql';
import { showApiError } from '@/core/toast';
import { readStateOf, useLatest } from '@/core/utils';
import { BUY_ORDER, INVESTMENT_PACKAGE } from '../../api/pendingOrders';

/** An order that waits for confirmation, read when the screen opens: an own fund order, or savings. */
export const usePendingOrder = ({ type, id }: { type: string; id: string }) => {
  const [readBuyOrder, fund] = useLazyWQuery(BUY_ORDER, { onError: showApiError });
  const [readPackage, savings] = useLazyWQuery(INVESTMENT_PACKAGE, { onError: showApiError });
  const isFund = type === 'mf';
  const read = useLatest(() => void (isFund ? readBuyOrder : readPackage)({ variables: { id } }));
  useEffect(() => read.current(), [read]);

  const bought = fund.data?.buy_order;
  const saved = savings.data?.investment_package;
  const payment = saved?.transactions?.[0];
  const order = isFund
    ? bought && { ...bought, amount: bought.total_amount }
    : payment && { ...payment, code: saved.package_id, partner_source: saved.partner_source };
  const { called, loading } = isFund ? fund : savings;
  return {
    order: order ?? undefined,
    state: readStateOf(order, loading || !called),
    retry: () => read.current(),
  };
};
