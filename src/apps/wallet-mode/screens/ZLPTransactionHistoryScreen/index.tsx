import { useState } from 'react';
import { useCursorList } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { serverNow } from '@/core/utils';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, Text, WCursorList } from '@/libs/ui';
import type { WalletTransaction } from '../../api/records';
import { PRODUCT_TYPES, useTransactions } from '../../api/savings';
import {
  ZLPMonthFilterButton,
  ZLPTransactionTypeFilterButton,
  type ZLPFilterTransactionType,
} from '../../components/filters';
import { ZLPTransactionItem } from '../../components/ZLPTransactionItem';
import { boundsOf, monthOf } from '../../logic/months';

const ID = 'zlp_transaction_history_screen';
const PAGE = 20;

interface Filter {
  month: string;
  type: ZLPFilterTransactionType;
}

/** The server counts entries where others give a cursor. */
const useHistory = ({ month, type }: Filter) => {
  const { fetchData } = useTransactions();
  return useCursorList(async (after) => {
    const skip = Number(after ?? 0);
    const answer = await fetchData({
      ...boundsOf(month),
      skip,
      limit: PAGE,
      productTypes: PRODUCT_TYPES,
      descriptions: type === 'ALL' ? [] : [type],
    });
    return {
      nodes: answer?.transactions?.map((transaction) => ({ id: transaction.pid, transaction })),
      page_info: {
        end_cursor: String(skip + PAGE),
        has_next_page: answer?.transactions?.length === PAGE,
      },
    };
  });
};

const drawRow = ({ transaction }: { transaction: WalletTransaction }) => (
  <ZLPTransactionItem data={transaction} />
);

const History = (filter: Filter) => {
  const { t } = useTranslation();
  const list = useHistory(filter);
  return (
    <WCursorList
      list={list}
      renderRow={drawRow}
      what={t('common.history')}
      emptyMessage={t('zlp_transaction_history.no_transaction')}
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
