import { MinusIcon } from 'phosphor-react-native/src/icons/Minus';
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';

export interface WUpDownInputProps {
  value: number;
  onChangeValue?: (value: number) => void;
  disableDecrease?: boolean;
  disableIncrease?: boolean;
  testIDScreen?: string;
}

interface StepProps {
  name: 'decrease' | 'increase';
  backgroundColor: string;
  disabled: boolean;
  onPress: () => void;
  testIDScreen: string;
  children: ReactNode;
}

const Step = ({ name, testIDScreen, ...touchArea }: StepProps) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      testID={`${testIDScreen}.${name}.touch_area`}
      tapId={name}
      label={name}
      spokenLabel={t(`common.${name}`)}
      width={40}
      height={40}
      borderRadius={8}
      alignItems="center"
      justifyContent="center"
      {...touchArea}
    />
  );
};

/** A number with a step down and a step up; the owner sets the bounds. */
export const WUpDownInput = ({
  value,
  onChangeValue,
  disableDecrease = false,
  disableIncrease = false,
  testIDScreen = '',
}: WUpDownInputProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    padding={4}
    borderRadius={12}
    backgroundColor={themeColors.surfacePrimary}
  >
    <Step
      name="decrease"
      backgroundColor={themeColors.primary10}
      disabled={disableDecrease}
      onPress={() => onChangeValue?.(value - 1)}
      testIDScreen={testIDScreen}
    >
      <MinusIcon size={18} weight="bold" color={themeColors.primary100} />
    </Step>
    <Text bold size={16} lineHeight={24} textAlign="center" flex={1} testID={`${testIDScreen}.value.text`}>
      {value}
    </Text>
    <Step
      name="increase"
      backgroundColor={themeColors.primary100}
      disabled={disableIncrease}
      onPress={() => onChangeValue?.(value + 1)}
      testIDScreen={testIDScreen}
    >
      <PlusIcon size={18} weight="bold" color={themeColors.iconInButton} />
    </Step>
  </Box>
);
