import { usePaginatedList } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { GET_TS_TRANSACTIONS_HISTORY_BY_ACCOUNT } from '../../api/transactions';
import { TransactionSections } from '../../components/TransactionSections';

const ID = 'ts_account_transactions_screen';

/** Everything that has moved one account. */
export const TSAccountTransactionsScreen = () => {
  const { id: accountPid, title = 'ts_account_transactions.title' } = useRouteParams(
    'TSAccountTransactionsScreen',
  );
  const { tx } = useTranslation();
  const { data, ...pages } = usePaginatedList(GET_TS_TRANSACTIONS_HISTORY_BY_ACCOUNT, {
    limit: 10,
    parseVariables: (page, limit) => ({ input: { page, limit, accountPid } }),
    parseData: ({ ts_transactions }) => ts_transactions,
  });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={tx(title)} shadow={false} testIDScreen={ID} />
      <TransactionSections rows={data?.docs} pages={pages} testIDScreen={ID} />
    </Box>
  );
};
