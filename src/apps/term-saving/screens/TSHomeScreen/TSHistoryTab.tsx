import { useMemo, useState } from 'react';
import { usePaginatedList } from '@/core/hooks';
import type { TSTransaction } from '@/libs/ui';
import { GET_TS_TRANSACTIONS_HISTORY } from '../../api/transactions';
import { TransactionSections } from '../../components/TransactionSections';

/** A settlement that failed is tried again by itself. */
const isShown = ({ description, status }: TSTransaction) =>
  description !== 'settlement' || status !== 'failed';

/** Everything that has moved the customer's term savings. */
export const TSHistoryTab = () => {
  const { data, ...pages } = usePaginatedList(GET_TS_TRANSACTIONS_HISTORY, {
    limit: 15,
    parseVariables: (page, limit) => ({ input: { page, limit } }),
    parseData: ({ ts_transactions }) => ts_transactions,
  });
  // Nothing that has happened is undone by an empty answer.
  const [known, setKnown] = useState(data);
  if (data !== known && (!known || data?.docs.length)) setKnown(data);
  const rows = useMemo(() => known?.docs.filter(isShown), [known]);
  return <TransactionSections rows={rows} pages={pages} testIDScreen="ts_home_screen" />;
};
