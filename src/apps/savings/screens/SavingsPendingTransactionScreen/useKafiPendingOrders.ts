import { useEffect, useState } from 'react';
import { useKafiTransactions, type KafiTransaction } from '@/core/portfolio';
import { useLatest } from '@/core/utils';

const UNPAID = 'type:OPEN,DEPOSIT status:NEW,PENDING';

/** The unpaid contracts and deposits at the savings partner, page by page. */
export const useKafiPendingOrders = () => {
  const { getKafiAccountTransactions, pageInfo } = useKafiTransactions();
  const [orders, setOrders] = useState<KafiTransaction[]>([]);
  const [activity, setActivity] = useState<'first' | 'refresh' | 'more' | undefined>('first');

  const read = async (after?: string) => {
    const { data } = await getKafiAccountTransactions({ query: UNPAID, after });
    return data?.savings_transactions?.nodes;
  };
  const loadFirstPage = useLatest(async () => {
    const found = await read();
    if (found) setOrders(found);
    setActivity(undefined);
  });
  useEffect(() => void loadFirstPage.current(), [loadFirstPage]);

  const refresh = async () => {
    if (activity) return;
    setActivity('refresh');
    await loadFirstPage.current();
  };
  const loadMore = async () => {
    if (activity || !pageInfo?.has_next_page) return;
    setActivity('more');
    const found = await read(pageInfo.end_cursor ?? undefined);
    setOrders([...orders, ...(found ?? [])]);
    setActivity(undefined);
  };

  return {
    orders,
    refresh,
    loadMore,
    firstTimeLoading: activity === 'first',
    refreshing: activity === 'refresh',
    loadingMore: activity === 'more',
  };
};
