import { useState } from 'react';
import { EmptyMarginLoanList } from '@/assets/icons/EmptyMarginLoanList';
import { useFocusedRead } from '@/core/hooks';
import type { DateRange } from '@/core/securities';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import {
  Box,
  Center,
  STTabbar,
  STText,
  WFacts,
  WInfoBoxItem,
  WListState,
  WPlaceholderFacts,
} from '@/libs/ui';
import {
  fetchRodizoDebtAsset,
  fetchRodizoLoanContracts,
  type DebtSummary,
  type LoanStatus,
} from '../../api/loans';
import { useLastDays } from '../../logic/useLastDays';
import { TabScroll } from '../frame/TabScroll';
import { STDateRangePicker } from '../histories/STDateRangePicker';
import { DebtItem, LOAN_STATUSES } from './DebtItem';

const SCREEN = 'STPortfolioDetailScreen';

const Summary = ({ debt }: { debt: DebtSummary }) => {
  const { t } = useTranslation();
  return (
    <WFacts
      facts={[
        [t('stock.rodizo_margin_loan.loan_left'), inDong(debt.remain_original_loan_amount)],
        [t('stock.rodizo_margin_loan.loan_interest_left'), inDong(debt.remain_interest_amount)],
        [t('stock.rodizo_margin_loan.depository_fee'), inDong(debt.loan_custody_fee)],
        [t('stock.rodizo_margin_loan.other_fee'), inDong(debt.other_loan)],
        [t('stock.rodizo_margin_loan.total_debt'), inDong(debt.total_loan_value), themeColors.primary100],
        [t('stock.rodizo_margin_loan.paid_debt'), inDong(debt.paid_amount)],
        [t('stock.rodizo_margin_loan.money_deposit_to_protect_rtt'), inDong(debt.need_pay)],
        [t('stock.rodizo_margin_loan.used_line_of_credit'), inDong(debt.used_limit)],
      ]}
    >
      <WInfoBoxItem
        leftComponent={{
          top: {
            text: t('stock.rodizo_margin_loan.rtt_rate'),
            toolTip: {
              title: t('stock.rodizo_margin_loan.rtt'),
              description: t('stock.rodizo_margin_loan.rtt_description'),
            },
          },
        }}
        rightComponent={{ top: { text: formatNumber(debt.rtt, { decimalCount: 2 }) } }}
      />
    </WFacts>
  );
};

/** Another status or other days are another list. */
const useContracts = (accountNo: string, status: LoanStatus, range: DateRange) =>
  useFocusedRead(() => fetchRodizoLoanContracts(accountNo, status, range), {
    about: [accountNo, status, range.startDate, range.endDate].join(' '),
  });

interface ContractsProps {
  accountNo: string;
  status: LoanStatus;
  read: ReturnType<typeof useContracts>;
}

const Contracts = ({ accountNo, status, read: { data, state, retry } }: ContractsProps) => {
  const { t } = useTranslation();
  if (!data) {
    return (
      <WListState
        state={state}
        what={t('stock.rodizo_margin_loan.loans')}
        onRetry={retry}
        testIDScreen={SCREEN}
      />
    );
  }
  if (!data.length) {
    return (
      <Center gap={8} paddingVertical={24}>
        <EmptyMarginLoanList width={120} height={120} />
        <STText color={themeColors.text60}>{t('stock.rodizo_margin_loan.empty_debt')}</STText>
      </Center>
    );
  }
  return data.map((loan) => (
    <DebtItem key={loan.loan_id} {...loan} accountNo={accountNo} shownStatus={status} />
  ));
};

const STATUSES: readonly LoanStatus[] = ['INDUE', 'PASSDUE', 'PAID'];

/** What the customer owes the partner for shares. */
export const STRodizoPortfolioMarginLoan = ({ accountNo }: { accountNo: string }) => {
  const { t } = useTranslation();
  const {
    data: debt,
    state,
    retry,
    refreshing,
    refresh,
  } = useFocusedRead(() => fetchRodizoDebtAsset(accountNo));
  const [status, setStatus] = useState<LoanStatus>('INDUE');
  const [range, setRange] = useLastDays(180);
  const contracts = useContracts(accountNo, status, range);
  const refreshAll = () => {
    void refresh();
    void contracts.refresh();
  };
  return (
    <TabScroll refreshing={refreshing || contracts.refreshing} onRefresh={refreshAll}>
      {debt ? (
        <Summary debt={debt} />
      ) : (
        <WListState
          state={state}
          what={t('stock.rodizo_margin_loan.loans')}
          placeholder={<WPlaceholderFacts />}
          onRetry={retry}
          testIDScreen={SCREEN}
        />
      )}
      <Box gap={16}>
        <STText bold size={16} lineHeight={24}>
          {t('stock.rodizo_margin_loan.list_debt')}
        </STText>
        <STTabbar
          marginFirstItem={false}
          scrollable
          routes={STATUSES.map((key) => ({ key, title: LOAN_STATUSES[key].title }))}
          currentIndex={STATUSES.indexOf(status)}
          onPress={(position) => setStatus(STATUSES[position] ?? 'INDUE')}
        />
        <STDateRangePicker isInset range={range} onSearch={setRange} />
        <Contracts accountNo={accountNo} status={status} read={contracts} />
      </Box>
    </TabScroll>
  );
};
