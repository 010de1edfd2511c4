import { themeColors } from '@/core/theme';
import { TextInput, type TextInputProps } from '@/libs/ui';

export const KYCTextInput = (props: TextInputProps) => (
  <TextInput
    borderRadius={8}
    placeholderTextColor={themeColors.text40}
    backgroundColor={themeColors.text5}
    color={themeColors.mono100}
    fontSize={14}
    {...props}
  />
);
