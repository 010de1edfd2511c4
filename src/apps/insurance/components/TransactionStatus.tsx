import { ArrowCircleRightIcon } from 'phosphor-react-native/src/icons/ArrowCircleRight';
import {
  InsuranceTransactionPaymentMethod,
  InsuranceTransactionStatus,
  type InsuranceTransaction,
} from '@/core/insurance';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Badge, Box, Text } from '@/libs/ui';

export interface TransactionStatusProps {
  status?: InsuranceTransaction['status'];
  paymentMethod?: InsuranceTransaction['payment_method'];
  variant?: 'ghost' | 'default';
}

const STATUS = 'insurance.management_screen.history_tab.transaction_item.status';

/** Where a payment stands. One that the customer still has to send asks for it. */
export const TransactionStatus = ({ status, paymentMethod, variant = 'ghost' }: TransactionStatusProps) => {
  const { t } = useTranslation();
  if (status === InsuranceTransactionStatus.SUCCESS)
    return <Badge variant={variant} scheme="green" content={t(`${STATUS}.success`)} />;
  if (
    status === InsuranceTransactionStatus.PENDING &&
    paymentMethod === InsuranceTransactionPaymentMethod.FLEXIBLE_SAVINGS
  )
    return <Badge variant={variant} scheme="blue" content={t(`${STATUS}.processing`)} />;
  if (status === InsuranceTransactionStatus.FAILED)
    return <Badge variant={variant} scheme="red" content={t(`${STATUS}.failed`)} />;
  return (
    <Box flexDirection="row" alignItems="center" gap={4}>
      <Text semiBold size={12} lineHeight={18} color={themeColors.primary100}>
        {t(`${STATUS}.pending`)}
      </Text>
      <ArrowCircleRightIcon size={16} color={themeColors.primary100} />
    </Box>
  );
};
