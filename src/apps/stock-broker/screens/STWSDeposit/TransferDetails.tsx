import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { Box, STInfoItem, STInfoTable, STText, STWarningBox } from '@/libs/ui';
import type { DepositBranch } from '../../api/banks';

const HOLDER = 'Công ty TNHH Chứng Khoán ACB';

interface TransferDetailsProps {
  branch: DepositBranch;
  content: string;
}

/** What the customer enters at the bank. */
export const TransferDetails = ({ branch, content }: TransferDetailsProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const copied = {
    copiable: true,
    onCopied: ({ label }: { label: string }) =>
      logEvent('stock_deposit_copy', { title: label, stock_account: 'ACBS' }),
  };
  return (
    <>
      <STText marginTop={8}>{t('stock.ws_deposit.deposit_description')}</STText>
      <STInfoTable>
        <STInfoItem label={t('stock.ws_deposit.own_account')} value={HOLDER} />
        <STInfoItem label={t('stock.ws_deposit.branch')} value={branch.branchName ?? '--'} />
        <STInfoItem
          label={t('stock.ws_deposit.account_number')}
          value={branch.bankAccount ?? ''}
          {...copied}
        />
        <STInfoItem label={t('stock.ws_deposit.content')} value={content} {...copied} />
      </STInfoTable>
      <Box>
        <STWarningBox content={t('stock.ws_deposit.warning_exactly_copy')} />
      </Box>
    </>
  );
};
