import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { themeColors } from '@/core/theme';
import { Text, type TextProps } from '../../atoms/Text';
import { LINEAR_GRADIENT_HORIZONTAL } from '../../constants/layout';

export interface WTagProps extends Omit<TextProps, 'style' | 'children'> {
  label?: ReactNode;
  linearColors?: readonly string[];
  horizontal?: boolean;
  uppercase?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Gradients need two stops; a single colour fills the whole pill. */
const stopsOf = (colours: readonly string[]): [string, string, ...string[]] => {
  const [first = themeColors.destructive, second = first, ...rest] = colours;
  return [first, second, ...rest];
};

export const WTag = ({
  label,
  linearColors = [],
  horizontal = false,
  uppercase = true,
  semiBold,
  style,
  ...text
}: WTagProps) => (
  <LinearGradient
    colors={stopsOf(linearColors)}
    {...(horizontal && LINEAR_GRADIENT_HORIZONTAL)}
    style={[{ borderRadius: 100, alignSelf: 'center', paddingHorizontal: 8, paddingVertical: 1 }, style]}
  >
    {typeof label === 'string' ? (
      <Text
        size={10}
        lineHeight={16}
        color={themeColors.white}
        textAlign="center"
        textTransform={uppercase ? 'uppercase' : 'none'}
        bold={!semiBold}
        semiBold={semiBold}
        {...text}
      >
        {label}
      </Text>
    ) : (
      label
    )}
  </LinearGradient>
);
