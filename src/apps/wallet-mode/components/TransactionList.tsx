import { useCursorList } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { WCursorList } from '@/libs/ui';
import type { WalletTransaction } from '../api/records';
import { useTransactions, type TransactionFilter } from '../api/savings';
import { ZLPTransactionItem } from './ZLPTransactionItem';

const BY_ID = { idOf: ({ id }: { id: string }) => id };

/** The customer's transactions, page by page; the server counts entries where others give a cursor. */
export const useTransactionList = ({ limit = 20, ...filter }: TransactionFilter) => {
  const { fetchData } = useTransactions();
  return useCursorList(async (after = '0') => {
    const skip = Number(after);
    const answer = await fetchData({ ...filter, skip, limit });
    if (!answer) return undefined;
    const transactions = answer.transactions ?? [];
    return {
      nodes: transactions.map((transaction) => ({ id: transaction.pid, transaction })),
      page_info: { end_cursor: String(skip + limit), has_next_page: transactions.length === limit },
    };
  }, BY_ID);
};

interface Row {
  transaction: WalletTransaction;
}

const drawRow = ({ transaction }: Row) => <ZLPTransactionItem data={transaction} />;
const drawHistoryRow = ({ transaction }: Row) => <ZLPTransactionItem data={transaction} hasWideSign />;

interface TransactionListProps {
  list: ReturnType<typeof useTransactionList>;
  emptyMessage: string;
  isHistory?: boolean;
  testIDScreen: string;
}

export const TransactionList = ({ isHistory, ...list }: TransactionListProps) => {
  const { t } = useTranslation();
  return (
    <WCursorList {...list} renderRow={isHistory ? drawHistoryRow : drawRow} what={t('common.history')} />
  );
};
