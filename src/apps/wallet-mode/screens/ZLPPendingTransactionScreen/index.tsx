import { useWhile } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { PENDING } from '../../api/savings';
import { TransactionList, useTransactionList } from '../../components/TransactionList';

const ID = 'zlp_pending_transaction_screen';

/** Deposits that wait for their transfer, and withdrawals on their way. */
export const ZLPPendingTransactionScreen = () => {
  const { t } = useTranslation();
  const list = useTransactionList(PENDING);
  useWhile(!!list.rows?.length, list.loadFirstTime);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_transaction.pending_transaction')} testIDScreen={ID} />
      <TransactionList list={list} emptyMessage={t('zlp_transaction.no_pending')} testIDScreen={ID} />
    </Box>
  );
};
