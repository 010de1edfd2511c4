import { useTranslation } from '@/core/texts';
import { hasBalance } from '../../logic/distribution';
import { useSavingContext } from '../../logic/SavingContext';
import { FigureCard } from './FigureCard';
import { PackageRows } from './PackageRows';
import { RollingAmount } from './RollingAmount';

export const TotalSaving = () => {
  const { t } = useTranslation();
  const { localTotalSaving, balance, hasPackages } = useSavingContext();
  return (
    <FigureCard
      label={t('fs_detail.total_saving_section.total_saving')}
      value={
        typeof localTotalSaving === 'number' ? (
          <RollingAmount from={localTotalSaving} to={balance ?? 0} testID="total_saving.value.text" />
        ) : undefined
      }
      rows={
        hasPackages ? <PackageRows amountOf={({ balance: held }) => held} isShown={hasBalance} /> : undefined
      }
      accessibilityLabel="show_total_saving_section"
      testID="total_saving"
    />
  );
};
