import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { KafiPendingTransactions } from '../../components/KafiPendingTransactions';

const ID = 'sc_pending_transactions_screen';

/** The contracts at the partner that still wait for their money. */
export const SCPendingTransactions = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('sc_lending_pending_transactions.title')} testIDScreen={ID} />
      <KafiPendingTransactions testIDScreen={ID} />
    </Box>
  );
};
