import { themeColors } from '@/core/theme';
import { Box } from '@/libs/ui';
import { Step } from '../../components/Step';

interface OnboardingStepBarProps {
  totalStep?: number;
  /** From 0. */
  currentStep?: number;
}

const variantOf = (step: number, current: number) => {
  if (step === current) return 'normal';
  return step < current ? 'checked' : 'disabled';
};

const lineColor = (isReached: boolean) => (isReached ? themeColors.primary100 : themeColors.text20);

/** The numbered steps of a payment. */
export const OnboardingStepBar = ({ totalStep = 3, currentStep = 0 }: OnboardingStepBarProps) => (
  <Box flexDirection="row" justifyContent="center" paddingVertical={8}>
    {Array.from({ length: totalStep }, (_, step) => (
      <Step
        key={step}
        totalStep={totalStep}
        numeric={step + 1}
        variant={variantOf(step, currentStep)}
        lineLeft={step > 0}
        lineRight={step < totalStep - 1}
        lineLeftColor={lineColor(step <= currentStep)}
        lineRightColor={lineColor(step < currentStep)}
      />
    ))}
  </Box>
);
