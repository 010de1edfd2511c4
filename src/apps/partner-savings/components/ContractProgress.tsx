import { useTimeProgress } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate } from '@/core/utils';
import { Box, Caption, WProgressBar } from '@/libs/ui';
import type { SavingsContract } from '../api/contracts';

/** A running term never looks finished. */
const MOST_PROGRESS = 98.5;

interface ContractProgressProps {
  contract: Pick<SavingsContract, 'approved_at' | 'maturity_date'>;
}

/** How much of a contract's term has passed; a contract without a term says so. */
export const ContractProgress = ({ contract }: ContractProgressProps) => {
  const { t } = useTranslation();
  const { approved_at, maturity_date } = contract;
  const { percentage, daysLeft } = useTimeProgress(approved_at, maturity_date);
  if (!maturity_date) return <Caption>{t('saving_kafi_portfolio.contract_item.no_term')}</Caption>;
  return (
    <Box gap={6}>
      <WProgressBar percentage={percentage} maxPercentage={MOST_PROGRESS} />
      <Box flexDirection="row" justifyContent="space-between">
        <Caption>
          {t('saving_kafi_portfolio.contract_item.maturity_date', { date: formatDate(maturity_date) })}
        </Caption>
        {daysLeft > 0 ? (
          <Caption color={themeColors.text60}>
            {t('saving_kafi_contract.days_left', { days: daysLeft, count: daysLeft })}
          </Caption>
        ) : null}
      </Box>
    </Box>
  );
};
