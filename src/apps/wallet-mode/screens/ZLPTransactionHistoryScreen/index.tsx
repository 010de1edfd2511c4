import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { serverNow } from '@/core/utils';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';
import { PRODUCT_TYPES } from '../../api/savings';
import {
  ZLPMonthFilterButton,
  ZLPTransactionTypeFilterButton,
  type ZLPFilterTransactionType,
} from '../../components/filters';
import { TransactionList, useTransactionList } from '../../components/TransactionList';
import { boundsOf, monthOf } from '../../logic/months';

const ID = 'zlp_transaction_history_screen';

const History = ({ month, type }: { month: string; type: ZLPFilterTransactionType }) => {
  const { t } = useTranslation();
  const list = useTransactionList({
    ...boundsOf(month),
    productTypes: PRODUCT_TYPES,
    descriptions: type === 'ALL' ? [] : [type],
  });
  return (
    <TransactionList
      isHistory
      list={list}
      emptyMessage={t(`zlp_transaction_history.${type === 'ALL' ? 'no_transaction' : 'no_match'}`)}
      testIDScreen={ID}
    />
  );
};

/** What moved in a month. */
export const ZLPTransactionHistoryScreen = () => {
  const { t } = useTranslation();
  const [month, setMonth] = useState(() => monthOf(serverNow()));
  const [type, setType] = useState<ZLPFilterTransactionType>('ALL');
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_transaction_history.title')} testIDScreen={ID} />
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={8} gap={16}>
        <Box flexDirection="row" gap={12}>
          <ZLPTransactionTypeFilterButton type={type} onChangeType={setType} />
          <ZLPMonthFilterButton month={month} onMonthChange={setMonth} />
        </Box>
        <Text bold size={16} lineHeight={24}>
          {t('zlp_transaction_history.monthly_filter', { month })}
        </Text>
      </Box>
      <History key={`${month} ${type}`} month={month} type={type} />
    </Box>
  );
};
