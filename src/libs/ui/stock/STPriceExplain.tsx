import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STText } from './STText';

/** Stands under rows with prices. */
export const STPriceExplain = () => {
  const { t } = useTranslation();
  return (
    <STText size={12} lineHeight={16} textAlign="center" marginBottom={16} color={themeColors.text40}>
      {t('stock.portfolio_proportion_tab.price_explained')}
    </STText>
  );
};
