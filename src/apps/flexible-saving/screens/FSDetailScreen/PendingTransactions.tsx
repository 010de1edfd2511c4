import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Card, Text } from '@/libs/ui';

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
      <Card variant="flat" testID="pending_transactions" onPress={onPressCard}>
        <Box flexDirection="row" alignItems="center">
          <ClockIcon size={24} color={themeColors.yellow100} />
          <Box flex={1} marginHorizontal={12}>
            <Text semiBold>{t('fs_detail.pending_transaction.label')}</Text>
            <Text color={themeColors.text70}>
              <Trans
                i18nKey="fs_detail.pending_transaction.transaction"
                values={{ count }}
                components={{ bold: <Text bold color={themeColors.primary100} /> }}
              />
            </Text>
          </Box>
          <CaretRightIcon size={16} color={themeColors.text60} />
        </Box>
      </Card>
    </Box>
  );
};
