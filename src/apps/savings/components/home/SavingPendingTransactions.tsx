import { useFocusEffect } from '@react-navigation/native';
import { ArrowCircleRightIcon } from 'phosphor-react-native/src/icons/ArrowCircleRight';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { navigate } from '@/core/navigation';
import { useSavingTotalPendingTransaction } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { colorSet } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, getHeight, Image, Text, TouchArea } from '@/libs/ui';

const PICTURE = fromCDN('static/mavelo-apps-v2/home-saving-screen/saving_pending_transaction_banner.png');
/** The picture is as bright in every look. */
const INK = colorSet.mono100;

/** How many orders are unpaid, counted on every visit and once for each refresh, one count after the other. */
const useUnpaidOrders = (isRefreshing: boolean) => {
  const { getTotalSavingPendingTransaction } = useSavingTotalPendingTransaction();
  const lastCount = useRef<Promise<unknown>>(Promise.resolve());
  const count = useCallback(() => {
    lastCount.current = lastCount.current.then(getTotalSavingPendingTransaction);
  }, [getTotalSavingPendingTransaction]);
  useFocusEffect(count);
  useEffect(() => {
    if (isRefreshing) count();
  }, [isRefreshing, count]);
  return useAppSelector(({ fs, ts }) => fs.totalPendingTransaction + ts.totalPendingTransaction);
};

interface SavingPendingTransactionsProps {
  isRefreshing: boolean;
  testIDScreen?: string;
}

/** Leads to the savings orders that still wait for their money. */
export const SavingPendingTransactions = ({
  isRefreshing,
  testIDScreen = '',
}: SavingPendingTransactionsProps) => {
  const { t } = useTranslation();
  const total = useUnpaidOrders(isRefreshing);
  if (total === 0) return null;
  return (
    <TouchArea
      testID={`${testIDScreen}.saving_pending_transaction_complete_now.touch_area`}
      minHeight={getHeight(14)}
      marginBottom={16}
      padding={16}
      justifyContent="center"
      borderRadius={16}
      overflow="hidden"
      onPress={() => navigate('SavingsPendingTransactionScreen')}
    >
      <Image source={{ uri: PICTURE }} style={StyleSheet.absoluteFill} resizeMode="cover" useFastImage />
      <Text bold size={16} lineHeight={24} color={INK}>
        {t('saving_pending_transaction.profit_is_waiting')}
      </Text>
      <Text color={INK}>{t('saving_pending_transaction.total_pending_transaction', { total })}</Text>
      <Box flexDirection="row" alignItems="center" marginTop={8}>
        <Text bold marginRight={6} color={INK}>
          {t('saving_pending_transaction.cta_complete_now')}
        </Text>
        <ArrowCircleRightIcon size={18} weight="fill" color={INK} />
      </Box>
    </TouchArea>
  );
};
