import { useCursorList, useWhile } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, WCursorList } from '@/libs/ui';
import type { WalletTransaction } from '../../api/records';
import { PENDING, useTransactions } from '../../api/savings';
import { ZLPTransactionItem } from '../../components/ZLPTransactionItem';

const ID = 'zlp_pending_transaction_screen';

const drawRow = ({ transaction }: { transaction: WalletTransaction }) => (
  <ZLPTransactionItem data={transaction} />
);

/** Deposits that wait for their transfer, and withdrawals on their way. */
export const ZLPPendingTransactionScreen = () => {
  const { t } = useTranslation();
  const { fetchData } = useTransactions();
  const list = useCursorList(async () => ({
    nodes: (await fetchData(PENDING))?.transactions?.map((transaction) => ({
      id: transaction.pid,
      transaction,
    })),
  }));
  useWhile(!!list.rows?.length, list.loadFirstTime);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_transaction.pending_transaction')} testIDScreen={ID} />
      <WCursorList
        list={list}
        renderRow={drawRow}
        what={t('common.history')}
        emptyMessage={t('zlp_transaction.no_pending')}
        testIDScreen={ID}
      />
    </Box>
  );
};
