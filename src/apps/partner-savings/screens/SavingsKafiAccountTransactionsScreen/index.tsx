import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { KafiTransactions } from '../../components/KafiTransactions';

const ID = 'savings_kafi_account_transactions_screen';

/** Everything that has moved one contract. */
export const SavingsKafiAccountTransactionsScreen = () => {
  const { t } = useTranslation();
  const { contractId } = useRouteParams('SavingsKafiAccountTransactionsScreen');
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('sa_kafi_transaction.title')} shadow={false} testIDScreen={ID} />
      <KafiTransactions contractId={contractId} testIDScreen={ID} />
    </Box>
  );
};
