import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { useInterestRateString } from '@/core/hooks';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatNumber, inDong } from '@/core/utils';
import { Box, STText, WFacts } from '@/libs/ui';
import type { LoanContract, LoanStatus } from '../../api/loans';

export const LOAN_STATUSES: Record<
  LoanStatus,
  { title: TextKey; color: 'text100' | 'destructiveText' | 'positive100' }
> = {
  INDUE: { title: 'stock.rodizo_margin_loan.in_time', color: 'text100' },
  PASSDUE: { title: 'stock.rodizo_margin_loan.out_of_time', color: 'destructiveText' },
  PAID: { title: 'stock.rodizo_margin_loan.paid', color: 'positive100' },
};

const StatusText = ({ status }: { status: LoanStatus }) => {
  const { t } = useTranslation();
  const { title, color: name } = LOAN_STATUSES[status];
  const color = themeColors[name];
  return (
    <Box flexDirection="row" alignItems="center" gap={4}>
      {status === 'PASSDUE' && <WarningIcon size={16} color={color} />}
      <STText bold color={color}>
        {t(title)}
      </STText>
    </Box>
  );
};

interface DebtItemProps extends LoanContract {
  accountNo: string;
  /** Of the list that it stands in. */
  shownStatus: LoanStatus;
}

/** One loan, and what is left of it. */
export const DebtItem = ({ accountNo, shownStatus, ...loan }: DebtItemProps) => {
  const { t } = useTranslation();
  const { remain_original_loan_amount: principal, remain_interest_amount: interest } = loan;
  const rate = useInterestRateString((loan.interest_rate ?? 0) / 100, { decimalCount: 1 });
  return (
    <WFacts
      facts={[
        [t('stock.rodizo_margin_loan.sub_account'), accountNo],
        [t('stock.rodizo_margin_loan.debt_code'), loan.loan_id],
        [t('stock.rodizo_margin_loan.debt_interest'), rate],
        [t('stock.rodizo_margin_loan.debt_date'), formatDate(loan.tx_date ?? '')],
        [t('stock.rodizo_margin_loan.settle_date'), formatDate(loan.due_date ?? '')],
        [t('stock.rodizo_margin_loan.overdue_day'), formatNumber(loan.overdue_day)],
        [t('stock.rodizo_margin_loan.paid_debt_amount'), inDong(loan.paid_amount)],
        [t('stock.rodizo_margin_loan.debt_left'), inDong(principal)],
        [t('stock.rodizo_margin_loan.debt_interest_left'), inDong(interest)],
        [t('stock.rodizo_margin_loan.debt_total'), inDong((principal ?? 0) + (interest ?? 0))],
        [t('stock.rodizo_margin_loan.status'), <StatusText key="status" status={shownStatus} />],
      ]}
    />
  );
};
