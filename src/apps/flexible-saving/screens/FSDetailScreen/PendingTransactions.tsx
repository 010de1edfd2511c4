import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, WPendingCard } from '@/libs/ui';

interface PendingTransactionsProps {
  count: number;
  onPressCard: () => void;
}

/** Tells of deposits and withdrawals that are not done yet. */
export const PendingTransactions = ({ count, onPressCard }: PendingTransactionsProps) => {
  const { t } = useTranslation();
  if (!count) return null;
  return (
    <Box marginTop={16}>
      <WPendingCard
        title={t('fs_detail.pending_transaction.label')}
        onPress={onPressCard}
        testID="pending_transactions"
      >
        <Trans
          i18nKey="fs_detail.pending_transaction.transaction"
          values={{ count }}
          components={{ bold: <Text bold color={themeColors.primary100} /> }}
        />
      </WPendingCard>
    </Box>
  );
};
