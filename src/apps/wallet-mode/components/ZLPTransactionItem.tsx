import { memo } from 'react';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, inDong } from '@/core/utils';
import { Box, Text, TouchArea } from '@/libs/ui';
import type { WalletTransaction } from '../api/records';
import { lookOf, statusOf } from '../logic/transactions';
import { KindBadge } from './KindBadge';

interface ZLPTransactionItemProps {
  data: WalletTransaction;
  /** Puts a blank between the sign and the amount. */
  hasWideSign?: boolean;
}

/** One transaction; a press opens it. */
export const ZLPTransactionItem = memo(({ data, hasWideSign }: ZLPTransactionItemProps) => {
  const { t } = useTranslation();
  const { pid, description, totalAmount, createdAt } = data;
  const { title, sign } = lookOf(description);
  const status = statusOf(description, data.status);
  return (
    <TouchArea
      testID="transaction-item"
      flexDirection="row"
      alignItems="center"
      paddingVertical={12}
      gap={12}
      onPress={() => navigate('ZLPTransactionHistoryDetailScreen', { id: pid })}
    >
      <KindBadge description={description} />
      <Box flex={1}>
        <Text semiBold numberOfLines={1}>
          {title ? t(title) : ''}
        </Text>
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {formatDate(createdAt)}
        </Text>
      </Box>
      <Box alignItems="flex-end">
        <Text bold>{`${sign}${sign && hasWideSign ? ' ' : ''}${inDong(totalAmount ?? 0)}`}</Text>
        <Text size={12} lineHeight={18} color={themeColors[status.color]}>
          {status.text ? t(status.text) : data.status}
        </Text>
      </Box>
    </TouchArea>
  );
});
