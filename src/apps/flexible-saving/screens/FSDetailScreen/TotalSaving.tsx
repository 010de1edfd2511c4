import { useTranslation } from '@/core/texts';
import { hasBalance } from '../../logic/distribution';
import { useSavingContext } from '../../logic/SavingContext';
import { FigureCard } from './FigureCard';
import { PackageRows } from './PackageRows';
import { RollingAmount } from './RollingAmount';

export const TotalSaving = () => {
  const { t } = useTranslation();
  const { localTotalSaving, balance, hasPackages } = useSavingContext();
  const held = balance ?? localTotalSaving;
  return (
    <FigureCard
      label={t('fs_detail.total_saving_section.total_saving')}
      value={
        localTotalSaving !== undefined && typeof held === 'number' ? (
          // What was taken out is gone at once: only a larger amount is rolled to, once its news has been read.
          <RollingAmount
            from={Math.min(localTotalSaving ?? held, held)}
            to={held}
            testID="total_saving.value.text"
          />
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
