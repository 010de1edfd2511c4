import type { Icon } from 'phosphor-react-native';
import type { SavingsTransaction } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, inDong } from '@/core/utils';
import { Box, Caption, Center, Text, TouchArea } from '@/libs/ui';
import { getTransactionInfo } from '../logic/transactions';

/** Which way the money went. */
export const DirectionBadge = ({ icon: Direction, size }: { icon: Icon; size: number }) => (
  <Center width={size} height={size} borderRadius={size / 2} backgroundColor={themeColors.primary10}>
    <Direction size={size / 2} color={themeColors.primary100} />
  </Center>
);

interface SavingsKafiTransactionItemProps {
  transaction: SavingsTransaction;
  onPressItem: (id: string) => void;
}

/** A movement of money in the account at the partner. */
export const SavingsKafiTransactionItem = ({ transaction, onPressItem }: SavingsKafiTransactionItemProps) => {
  const { t } = useTranslation();
  const { icon, title, prefixAmount, label, color } = getTransactionInfo(transaction);
  const productName = transaction.contract?.product?.name ?? '';
  return (
    <TouchArea
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
      onPress={() => onPressItem(transaction.id)}
    >
      <DirectionBadge icon={icon} size={40} />
      <Box flex={1}>
        <Text bold>{t(title, { productName })}</Text>
        <Caption>{formatDate(transaction.created_at)}</Caption>
      </Box>
      <Box alignItems="flex-end">
        <Text bold>{`${prefixAmount}${inDong(transaction.amount)}`}</Text>
        <Caption color={color}>{t(label)}</Caption>
      </Box>
    </TouchArea>
  );
};
