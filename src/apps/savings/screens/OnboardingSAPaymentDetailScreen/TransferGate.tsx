import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { hasArrived } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, SCREEN_PADDING_HORIZONTAL, SupportLinks, TransferNotice } from '@/libs/ui';
import type { useTransfer } from './useTransfer';

type Transfer = ReturnType<typeof useTransfer>;

/** Whether a transfer can be made: the order is there, still wanted and not paid, and an account takes the money. */
export const isPayable = ({ order, accounts, isLoading }: Transfer) =>
  !isLoading && !!order?.content && !order.isCancelled && !hasArrived(order) && accounts.length > 0;

const reasonOf = ({ order }: Transfer) => {
  if (order?.isCancelled) return 'cancelled';
  return order && hasArrived(order) ? 'paid' : 'unread';
};

/** Shows how to make the transfer once it can be made, and until then why not. */
export const TransferGate = ({ transfer, children }: { transfer: Transfer; children: ReactNode }) => {
  const { t } = useTranslation();
  if (isPayable(transfer)) return children;
  if (transfer.isLoading)
    return <ActivityIndicator color={themeColors.primary100} style={{ marginTop: 48 }} />;
  const reason = reasonOf(transfer);
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
      <TransferNotice state={reason}>
        {reason === 'cancelled' && <SupportLinks />}
        {reason === 'unread' && (
          <Button
            alignSelf="stretch"
            label={t('common.retry')}
            accessibilityLabel="retry"
            onPress={transfer.retry}
          />
        )}
      </TransferNotice>
    </Box>
  );
};
