import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { HandCoinsIcon } from 'phosphor-react-native/src/icons/HandCoins';
import { PaperPlaneTiltIcon } from 'phosphor-react-native/src/icons/PaperPlaneTilt';
import { useRef, type ReactNode } from 'react';
import { PiggyBackIcon } from '@/assets/icons/PiggyBackIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  SCREEN_PADDING_HORIZONTAL,
  Section,
  Text,
  TouchArea,
  type BottomSheetRef,
} from '@/libs/ui';
import { SlidesSheet, type Slide } from '../../components/SlidesSheet';

const STEPS = [
  { step: 1, slides: 2 },
  { step: 2, slides: 3 },
  { step: 3, slides: 4 },
] as const;

const iconOf = (step: number) => {
  const color = themeColors.primary100;
  if (step === 1) return <PaperPlaneTiltIcon size={20} weight="fill" color={color} />;
  if (step === 2) return <PiggyBackIcon width={22} height={22} color={color} />;
  return <HandCoinsIcon size={20} weight="fill" color={color} />;
};

interface StepItemProps {
  icon: ReactNode;
  title: string;
  actions: Slide[];
}

const StepItem = ({ icon, title, actions }: StepItemProps) => {
  const sheet = useRef<BottomSheetRef>(null);
  return (
    <>
      <TouchArea
        flexDirection="row"
        alignItems="center"
        tapId={`step_item_${title}`}
        testID={`referral_screen.step_item_${title}.touch_area`}
        onPress={() => sheet.current?.present()}
      >
        <Center width={36} height={36} borderRadius={8} backgroundColor={themeColors.cardBackground}>
          {icon}
        </Center>
        <Text semiBold flex={1} marginLeft={12} marginRight={12}>
          {title}
        </Text>
        <CaretRightIcon size={16} color={themeColors.text60} />
      </TouchArea>
      <SlidesSheet
        ref={sheet}
        title={title}
        slides={actions}
        onClose={() => sheet.current?.close()}
        closeLabel="referral_screen.close_step.touch_area"
      />
    </>
  );
};

/** How an invitation becomes a reward. */
export const StepToGetReward = () => {
  const { t, tx } = useTranslation();
  const actionsOf = (step: number, slides: number) =>
    Array.from({ length: slides }, (_, index) => {
      const action = `referral_screen.step.step_${step}.action_${index + 1}`;
      return {
        picture: `static/mavelo-apps-v2/referral/step_${step}_action_${index + 1}.png`,
        title: tx(`${action}.title`),
        description: tx(`${action}.description`),
      };
    });
  return (
    <Section marginHorizontal={SCREEN_PADDING_HORIZONTAL} title={t('referral_screen.step.title')}>
      <Box gap={16} padding={16} borderRadius={12} backgroundColor={themeColors.primary5}>
        {STEPS.map(({ step, slides }) => (
          <StepItem
            key={step}
            icon={iconOf(step)}
            title={t(`referral_screen.step.step_${step}.title`)}
            actions={actionsOf(step, slides)}
          />
        ))}
      </Box>
    </Section>
  );
};
