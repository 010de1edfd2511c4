import { ArrowCircleRightIcon } from 'phosphor-react-native/src/icons/ArrowCircleRight';
import { navigate } from '@/core/navigation';
import type { KafiTransaction } from '@/core/portfolio';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatNumber } from '@/core/utils';
import { Box, Caption, Text, TouchArea } from '@/libs/ui';
import { OrderList } from './OrderList';
import { useKafiPendingOrders } from './useKafiPendingOrders';

const Order = ({ amount, created_at, contract }: KafiTransaction) => {
  const { t } = useTranslation();
  const pay = () =>
    navigate('SavingsKafiPaymentInfoScreen', { contractId: contract?.id ?? '', canGoBack: true });
  return (
    <TouchArea
      accessibilityLabel="press-kafi-pending-transaction"
      flexDirection="row"
      justifyContent="space-between"
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
      onPress={pay}
    >
      <Box flex={1} marginRight={12}>
        <Text bold>
          {t('sa_kafi_pending_transaction.product_name', { name: contract?.product?.name ?? '' })}
        </Text>
        <Caption>{formatDate(created_at)}</Caption>
      </Box>
      <Box alignItems="flex-end">
        <Text bold>{formatNumber(amount, { showCurrency: true, showSign: 'only-positive' })}</Text>
        <Box flexDirection="row" alignItems="center">
          <Text color={themeColors.primary100} marginRight={4}>
            {t('sa_kafi_pending_transaction.complete_now')}
          </Text>
          <ArrowCircleRightIcon size={16} color={themeColors.primary100} />
        </Box>
      </Box>
    </TouchArea>
  );
};

/** Contracts and deposits at the savings partner that are not paid yet. */
export const KafiPendingTransactions = () => {
  const { orders, ...pages } = useKafiPendingOrders();
  return (
    <OrderList
      orders={orders}
      pages={pages}
      renderOrder={(order) => <Order {...order} />}
      spinnerSize="small"
      testIDScreen="kafi_pending_transaction_screen"
    />
  );
};
