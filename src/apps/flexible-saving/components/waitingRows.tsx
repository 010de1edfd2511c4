// The rows of deposits and withdrawals that are not done yet.
import { ArrowRightIcon } from 'phosphor-react-native/src/icons/ArrowRight';
import { navigate } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Caption } from '@/libs/ui';
import type { WaitingDeposit, WaitingWithdrawal } from '../api/waiting';
import { FSTransactionListItem } from './FSTransactionListItem';

interface RowsProps<Entry> {
  data?: readonly Entry[] | null;
  testIDScreen?: string;
}

const PayNow = ({ label }: { label: TextKey }) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" gap={4}>
      <Caption semiBold color={themeColors.primary100}>
        {t(label)}
      </Caption>
      <ArrowRightIcon size={14} color={themeColors.primary100} />
    </Box>
  );
};

/** Each opens its payment. */
export const UnpaidDeposits = ({
  data,
  testIDScreen,
  action,
}: RowsProps<WaitingDeposit> & { action: TextKey }) => {
  const { t } = useTranslation();
  return (data ?? []).map((order, index) => (
    <FSTransactionListItem
      key={order.id}
      movement={order}
      title={t('transaction_description.savings')}
      amountType="positive"
      bottomRight={<PayNow label={action} />}
      onPress={() => navigate('PaymentInfoScreen', { id: order.investment_package?.id ?? '', type: 'fs' })}
      accessibilityLabel={`pending_transaction_${index}`}
      testIDScreen={testIDScreen}
      marginBottom={12}
    />
  ));
};

interface StatedProps extends RowsProps<WaitingDeposit> {
  state: TextKey;
  color: string;
  label: string;
  isWaiting?: boolean;
}

const StatedDeposits = ({ data, testIDScreen, state, color, label, isWaiting }: StatedProps) => {
  const { t } = useTranslation();
  return (data ?? []).map((order, index) => (
    <FSTransactionListItem
      key={order.id}
      movement={order}
      isWaiting={isWaiting}
      title={t('transaction_description.savings')}
      amountType="positive"
      bottomRight={t(state)}
      bottomRightColor={color}
      accessibilityLabel={`${label}_${index}`}
      testIDScreen={testIDScreen}
      marginBottom={12}
    />
  ));
};

export const UnconfirmedDeposits = (rows: RowsProps<WaitingDeposit>) => (
  <StatedDeposits
    {...rows}
    state="fs_transaction_detail.waiting_confirmation"
    color={themeColors.warning100}
    label="waiting_confirm_transaction"
    isWaiting
  />
);

export const ExpiredDeposits = (rows: RowsProps<WaitingDeposit>) => (
  <StatedDeposits
    {...rows}
    state="fs_transaction_detail.failed"
    color={themeColors.destructiveText}
    label="expired_transaction"
  />
);

export const WaitingWithdrawals = ({ data, testIDScreen }: RowsProps<WaitingWithdrawal>) => {
  const { t } = useTranslation();
  return (data ?? []).map((withdrawal, index) => (
    <FSTransactionListItem
      key={withdrawal.transaction_id}
      movement={withdrawal}
      isWaiting
      title={t('transaction_description.savings_withdrawal')}
      amountType="negative"
      bottomRight={t('fs_transaction_detail.new')}
      bottomRightColor={themeColors.warning100}
      accessibilityLabel={`saving_withdrawal_${index}`}
      testIDScreen={testIDScreen}
      marginBottom={12}
    />
  ));
};
