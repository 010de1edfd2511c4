import { BlueBankIcon } from '@/assets/icons/BlueBankIcon';
import { MaveloLogo } from '@/assets/icons/MaveloLogo';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { ComparisonTable } from '@/libs/ui';
import { CollapsibleCard, type CollapsibleCardProps } from './CollapsibleCard';

const useRows = () => {
  const { t } = useTranslation();
  const rate = useAppSelector(({ fs }) => fs.latestOffer?.interest_rate ?? 0);
  const row = (number: 1 | 3 | 4 | 5 | 6 | 7 | 8) => ({
    title: t(`onboarding_sa_intro.compare_title_${number}`),
    left: t(`onboarding_sa_intro.compare_contents_left_${number}`),
    right: t(`onboarding_sa_intro.compare_contents_right_${number}`),
  });
  return [
    { ...row(1), isBigTitle: true },
    {
      title: t('onboarding_sa_intro.compare_title_2'),
      left: t('product_intro.rate', { rate: formatNumber(rate * 100, { decimalCount: 2 }) }),
      right: t('onboarding_sa_intro.compare_contents_right_2'),
    },
    row(3),
    row(4),
    { separateLine: true },
    { ...row(5), isBigTitle: true },
    row(6),
    row(7),
    row(8),
  ];
};

/** The app's own savings beside those of a bank. */
export const ComparisonSATable = ({ onCollapse }: CollapsibleCardProps) => {
  const { t } = useTranslation();
  const rows = useRows();
  return (
    <CollapsibleCard title={t('onboarding_sa_intro.compare_product')} hasTurningArrow onCollapse={onCollapse}>
      <ComparisonTable
        productNames={[t('common.mavelo'), t('common.bank')]}
        productIcons={[MaveloLogo, BlueBankIcon]}
        columnBackgroundColors={[themeColors.primary10, themeColors.cardBackground]}
        sections={rows}
        accessibilityLabel="savings"
      />
    </CollapsibleCard>
  );
};
