import { ArrowCircleRightIcon } from 'phosphor-react-native/src/icons/ArrowCircleRight';
import { useCursorList, useWhile } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { getKafiPendingTransactions, type SavingsTransaction } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, inDong } from '@/core/utils';
import { Box, Caption, Text, TouchArea, WCursorList } from '@/libs/ui';

const Transaction = ({ id, amount, created_at, contract }: SavingsTransaction) => {
  const { t } = useTranslation();
  const pay = () =>
    navigate('SavingsKafiPaymentInfoScreen', {
      contractId: contract?.id ?? '',
      transactionId: id,
      canGoBack: true,
    });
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
        <Text bold>{inDong(amount, 'only-positive')}</Text>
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

/** Contracts and deposits at the savings partner that are not paid yet; each leads to its payment. */
export const KafiPendingTransactions = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t } = useTranslation();
  const list = useCursorList((after) => getKafiPendingTransactions({ after }));
  useWhile(!!list.rows?.length, list.renew);
  return (
    <WCursorList
      list={list}
      renderRow={(transaction) => <Transaction {...transaction} />}
      what={t('sa_kafi_pending_transaction.what')}
      testIDScreen={testIDScreen}
    />
  );
};
