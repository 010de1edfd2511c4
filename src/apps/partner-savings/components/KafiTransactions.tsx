import { useCursorList } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { getKafiAccountTransactions, type SavingsTransaction } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { WCursorList } from '@/libs/ui';
import { convertTransactionsToSectionData } from '../logic/transactions';
import { SavingsKafiTransactionItem } from './SavingsKafiTransactionItem';

interface KafiTransactionsProps {
  /** All of the account unless given. */
  contractId?: string;
  emptyMessage?: string;
  testIDScreen: string;
}

const drawTransaction = (transaction: SavingsTransaction) => (
  <SavingsKafiTransactionItem
    transaction={transaction}
    onPressItem={(transactionId) => navigate('SavingsKafiTransactionDetailScreen', { transactionId })}
  />
);

/** What has moved money at the partner, month by month. */
export const KafiTransactions = ({ contractId, emptyMessage, testIDScreen }: KafiTransactionsProps) => {
  const { t } = useTranslation();
  const query = contractId && `contractId:${contractId}`;
  const list = useCursorList((after) => getKafiAccountTransactions({ after, query }));
  return (
    <WCursorList
      list={list}
      sectionsOf={convertTransactionsToSectionData}
      renderRow={drawTransaction}
      what={t('sa_kafi_transaction.what')}
      emptyMessage={emptyMessage}
      testIDScreen={testIDScreen}
    />
  );
};
