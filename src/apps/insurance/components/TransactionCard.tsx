import { memo } from 'react';
import { isToBeTransferred, type InsuranceTransaction } from '@/core/insurance';
import { navigate, push } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { deductedDong, formatDate } from '@/core/utils';
import { Card, HStack, Text } from '@/libs/ui';
import { TransactionStatus } from './TransactionStatus';

export interface TransactionCardProps {
  id: string;
  planName: string;
  /** In dong. */
  premium?: number;
  date: string;
  status: InsuranceTransaction['status'];
  paymentMethod: InsuranceTransaction['payment_method'];
  onPress?: (payment: Pick<TransactionCardProps, 'id' | 'status' | 'paymentMethod'>) => void;
}

/** The payment of a premium, as lists show it. */
export const TransactionCard = memo(
  ({ planName, premium, date, onPress, ...payment }: TransactionCardProps) => {
    const { t } = useTranslation();
    return (
      <Card
        variant="flat"
        testID={`insurance.management_screen.history_tab.transaction_item.${payment.id}`}
        onPress={() => onPress?.(payment)}
      >
        <HStack gap={12} alignItems="flex-start">
          <Text flex={1}>
            {t('insurance.management_screen.history_tab.transaction_item.title', { planName })}
          </Text>
          <Text bold>{deductedDong(premium)}</Text>
        </HStack>
        <HStack gap={12} marginTop={4}>
          <Text size={12} lineHeight={18} color={themeColors.text60}>
            {formatDate(date)}
          </Text>
          <TransactionStatus status={payment.status} paymentMethod={payment.paymentMethod} />
        </HStack>
      </Card>
    );
  },
);

/** A payment that the customer still has to send opens its transfer, any other one its details. */
const openPayment: TransactionCardProps['onPress'] = ({ id, status, paymentMethod }) =>
  isToBeTransferred({ status, payment_method: paymentMethod })
    ? push('ISPaymentTransferScreen', { transactionId: id, fromScreen: 'ISHome' })
    : navigate('ISTransactionDetailScreen', { transactionId: id });

export const cardOf = (payment: InsuranceTransaction) => (
  <TransactionCard
    key={payment.id}
    id={payment.id}
    planName={payment.policy_name ?? ''}
    premium={payment.amount ?? undefined}
    date={payment.created_at ?? ''}
    status={payment.status}
    paymentMethod={payment.payment_method}
    onPress={openPayment}
  />
);
