import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';

/** Marks what most customers choose. */
export const usePopularTag = () => {
  const { t } = useTranslation();
  return {
    label: t('onboarding_ts_selection.popular'),
    colors: [themeColors.razzmatazz, themeColors.sunsetOrange],
  };
};
