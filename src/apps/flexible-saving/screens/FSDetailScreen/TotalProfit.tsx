import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box } from '@/libs/ui';
import { getEndDateOfThisMonth } from '../../logic/profitDates';
import { useSavingContext } from '../../logic/SavingContext';
import { FigureCard } from './FigureCard';
import { PackageRows } from './PackageRows';
import { RollingAmount } from './RollingAmount';

const UnpaidProfit = () => {
  const { t } = useTranslation();
  const { hasPackages } = useSavingContext();
  const profit = useAppSelector(({ portfolio }) => portfolio?.savings_temp_interest);
  return (
    <FigureCard
      label={t('fs_detail.interest_section.temp_interest')}
      value={typeof profit === 'number' ? inDong(profit) : undefined}
      color={themeColors.green100}
      description={t('fs_detail.interest_section.description', { date: getEndDateOfThisMonth() })}
      rows={
        hasPackages ? (
          <PackageRows amountOf={({ net_temp_interest }) => net_temp_interest} color={themeColors.green100} />
        ) : undefined
      }
      accessibilityLabel="show_interest_section"
      testID="temp_interest"
    />
  );
};

const ReceivedProfit = () => {
  const { t } = useTranslation();
  const { localTotalReceivedProfit: known, totalReceivedProfit: total } = useSavingContext();
  const isUnknown = known === undefined || (known === null && total === undefined);
  return (
    <FigureCard
      label={t('fs_detail.total_received_profit')}
      value={
        isUnknown ? undefined : (
          <RollingAmount
            from={known ?? 0}
            to={total ?? known ?? 0}
            testID="total_received_profit.value.text"
          />
        )
      }
      description={t('fs_detail.total_received_profit_description')}
      testID="total_received_profit"
    />
  );
};

/** What this month has earned so far, and what was paid before. */
export const TotalProfit = () => (
  <Box gap={12}>
    <UnpaidProfit />
    <ReceivedProfit />
  </Box>
);
