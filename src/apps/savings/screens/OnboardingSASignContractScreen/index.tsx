import { popToTop } from '@/core/navigation';
import { openContractStep, useSavingContract } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, WSignContractIntro, WSubmitButton } from '@/libs/ui';
import { SAHeader } from '../../components/SAHeader';

/** The purchase is done; what still keeps the savings from being active comes next. */
export const OnboardingSASignContractScreen = () => {
  const { t } = useTranslation();
  const productType = useAppSelector(({ onboardingV2 }) => onboardingV2.productType);
  const { step } = useSavingContract();
  const start = () => {
    popToTop();
    openContractStep(step);
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <SAHeader type={productType} step="contract" />
      <WSignContractIntro />
      <WSubmitButton label={t('common.start')} accessibilityLabel="start" onPress={start} />
    </Box>
  );
};
