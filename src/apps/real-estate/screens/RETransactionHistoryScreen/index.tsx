import { useMemo } from 'react';
import { useRefreshing } from '@/core/hooks';
import { store, useAppDispatch, useAppSelector } from '@/core/state';
import { saveInvestmentPackageDetail } from '@/core/state/slices/re';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, inDong, readStateOf } from '@/core/utils';
import {
  Box,
  Caption,
  FlashList,
  HStack,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WListState,
  WPlaceholderRows,
} from '@/libs/ui';
import { useTransactions, type PackageTransaction } from '../../api/packages';

const ID = 're_transaction_history_screen';

const Row = ({ transaction }: { transaction: PackageTransaction }) => {
  const { t, tx } = useTranslation();
  const { transaction_id, transaction_type, description, amount, created_at } = transaction;
  const id = (part: string) => `${ID}.${part}_transaction_${transaction_id}.text`;
  const sign = transaction_type === 'income' ? '-' : '+';
  return (
    <Box paddingVertical={12} borderBottomWidth={1} borderBottomColor={themeColors.breakLine} gap={4}>
      <HStack>
        <Text bold testID={id('description')}>
          {tx(`re_transaction_history.${description}`)}
        </Text>
        <Text bold testID={id('amount')}>
          {sign + inDong(amount)}
        </Text>
      </HStack>
      <HStack>
        <Caption testID={id('created_at')}>{formatDate(created_at)}</Caption>
        <Caption testID={id('package_id')}>
          {t('re_transaction_history.package_id', { package_id: transaction_id ?? '' })}
        </Caption>
      </HStack>
    </Box>
  );
};

/** What has been paid for a package, and what its sold shares have brought. */
export const RETransactionHistoryScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const id = useAppSelector(({ re }) => re.investmentPackageDetail?.id ?? '');
  const { data, loading, refetch } = useTransactions(id, (transactions) => {
    if (store.getState().re.investmentPackageDetail?.id === id)
      dispatch(saveInvestmentPackageDetail({ transactions }));
  });
  const { refreshing, handleRefreshing } = useRefreshing({ onRefreshing: refetch });
  const all = data?.investment_package?.transactions;
  const done = useMemo(() => all?.filter(({ status }) => status?.toUpperCase() === 'SUCCESS'), [all]);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('re_transaction_history.title')} testIDScreen={ID} />
      <FlashList
        data={done}
        keyExtractor={(transaction, index) => transaction.id ?? String(index)}
        renderItem={({ item }) => <Row transaction={item} />}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 40 }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={handleRefreshing} />}
        ListEmptyComponent={
          <WListState
            state={readStateOf(data?.investment_package, loading)}
            what={t('re_transaction_history.transactions')}
            emptyMessage={t('common.no_transactions')}
            onRetry={() => void refetch()}
            placeholder={<WPlaceholderRows hasPictures={false} />}
            testIDScreen={ID}
          />
        }
      />
    </Box>
  );
};
