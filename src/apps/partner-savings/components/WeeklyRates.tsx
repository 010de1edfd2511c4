import { SavingsProductRateType } from '@/core/partner-savings';
import type { SavingsRate } from '@/core/state/slices/savingKafiPartner';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inPercent } from '@/core/utils';
import { Box } from '@/libs/ui';
import { SavingsKafiRow } from './SavingsKafiRow';

const DAYS = 7;

interface WeeklyRatesProps {
  rates?: SavingsRate[] | null;
  /** Without what the promotion adds. */
  isPlain?: boolean;
  /** Beside an amount the texts are that screen's. */
  isForAmount?: boolean;
}

/** What each week of holding earns. */
export const WeeklyRates = ({ rates, isPlain, isForAmount }: WeeklyRatesProps) => {
  const { t } = useTranslation();
  // A week that earns nothing has no row; the others keep their days.
  const weeks = (rates ?? [])
    .filter(({ type }) => type === SavingsProductRateType.INTEREST)
    .map((entry, index) => ({ ...entry, week: index + 1 }))
    .filter(({ rate }) => rate);
  return (
    <Box borderWidth={1} borderRadius={12} borderColor={themeColors.breakLine} paddingHorizontal={16}>
      <SavingsKafiRow
        hasBottomLine
        leftContentBold
        leftContent={t(isForAmount ? 'sa_kafi_input.time_label' : 'sa_kafi_intro.time_label')}
        rightContent={t(isForAmount ? 'sa_kafi_input.profit_prediction' : 'sa_kafi_intro.profit_per_year')}
        paddingVertical={12}
      />
      {weeks.map(({ week, rate, rateWithoutPromotion }, index) => (
        <SavingsKafiRow
          key={week}
          hasBottomLine={index < weeks.length - 1}
          leftContent={t(isForAmount ? 'sa_kafi_input.number_of_week' : 'sa_kafi_intro.number_of_week', {
            week,
            from: DAYS * (week - 1) + 1,
            to: DAYS * week,
          })}
          rightContent={`${inPercent(isPlain ? rateWithoutPromotion : rate)}%`}
          paddingVertical={12}
        />
      ))}
    </Box>
  );
};
