import { themeColors } from '@/core/theme';
import { Text, TouchArea } from '@/libs/ui';

interface ButtonProps {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  backgroundColor?: string;
  titleColor?: string;
  accessibilityLabel?: string;
  testIDScreen?: string;
}

/** The plain button of camera screens. */
export const Button = ({
  title,
  onPress,
  disabled,
  backgroundColor = themeColors.primary100,
  titleColor = themeColors.iconInButton,
  accessibilityLabel = '',
  testIDScreen = '',
}: ButtonProps) => (
  <TouchArea
    testID={`${testIDScreen}.${accessibilityLabel}.touch_area`}
    disabled={disabled}
    opacity={disabled ? 0.4 : 1}
    alignItems="center"
    paddingHorizontal={24}
    paddingVertical={12}
    borderRadius={32}
    backgroundColor={backgroundColor}
    onPress={onPress}
  >
    <Text bold textAlign="center" color={titleColor} testID={`${testIDScreen}.${accessibilityLabel}.text`}>
      {title}
    </Text>
  </TouchArea>
);
