import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { HistoryList } from '../../components/HistoryList';

export const FSTransactionHistoryScreen = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('fs_transaction_history.title')} testIDScreen="fs_transaction_history_screen" />
      <HistoryList />
    </Box>
  );
};
