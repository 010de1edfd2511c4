import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TextInput, type TextInputProps } from '../atoms/TextInput';

export interface STOutlinedInputProps extends Omit<TextInputProps, 'left' | 'right'> {
  outlinedContainerStyle?: StyleProp<ViewStyle>;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
}

/** A field of one line in a rounded frame. */
export const STOutlinedInput = ({
  outlinedContainerStyle,
  leftIcon,
  rightIcon,
  ...input
}: STOutlinedInputProps) => (
  <TextInput
    borderRadius={16}
    {...input}
    left={leftIcon}
    right={rightIcon}
    inputContainerStyle={outlinedContainerStyle}
  />
);
