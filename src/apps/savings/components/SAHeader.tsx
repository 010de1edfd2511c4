import { useBackHandler } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { CloseButton, Box, NavigationBar } from '@/libs/ui';
import { Step, type StepVariant } from './Step';

const STEPS = ['product', 'input', 'payment', 'contract'] as const;
export type PurchaseStep = (typeof STEPS)[number];

interface SAHeaderProps {
  /** The kind of savings that is bought; only "ts" has a product to choose. */
  type: string;
  step: PurchaseStep;
}

const leaveToHome = () => navigate('HomeTabBar', { screen: 'HomeScreen' });

/** Where a step stands against the current one; without a current step all are yet to come. */
const variantOf = (position: number, current: number): StepVariant => {
  if (position === current) return 'normal';
  return position < current ? 'checked' : 'disabled';
};

const Steps = ({ type, step }: SAHeaderProps) => {
  const { t } = useTranslation();
  const steps = type === 'ts' ? STEPS : STEPS.slice(1);
  const current = steps.indexOf(step);
  const labelColors = {
    normal: themeColors.primary100,
    checked: themeColors.text100,
    disabled: themeColors.text40,
  };
  const lineColor = (isReached: boolean) => (isReached ? themeColors.primary100 : themeColors.text20);
  return (
    <Box flexDirection="row" paddingVertical={12}>
      {steps.map((name, position) => {
        const variant = variantOf(position, current);
        return (
          <Step
            key={name}
            totalStep={steps.length}
            label={t(`onboarding_sa_step.step_${name}`)}
            labelProps={{ color: labelColors[variant] }}
            variant={variant}
            lineLeft={position > 0}
            lineRight={position < steps.length - 1}
            lineLeftColor={lineColor(position <= current)}
            lineRightColor={lineColor(position < current)}
          />
        );
      })}
    </Box>
  );
};

/** The head of every screen of a savings purchase: where the customer is, and the way back or out. */
export const SAHeader = ({ type, step }: SAHeaderProps) => {
  const { t } = useTranslation();
  const isPaying = step === 'payment' || step === 'contract';
  useBackHandler(() => isPaying && leaveToHome());
  return (
    <Box>
      <NavigationBar
        transparent
        title={t(type === 'ts' ? 'onboarding_sa_step.ts' : 'onboarding_sa_step.fs')}
        {...(isPaying && { left: null, right: <CloseButton onPress={leaveToHome} /> })}
      />
      <Steps type={type} step={step} />
      <Box height={1} backgroundColor={themeColors.breakLine} />
    </Box>
  );
};
