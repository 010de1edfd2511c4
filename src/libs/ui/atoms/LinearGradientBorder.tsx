import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { themeColors, type Gradient } from '@/core/theme';
import { Box } from './Box';

export interface LinearGradientBorderProps {
  borderWidth?: number;
  borderRadius?: number;
  linearColors?: Gradient;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A frame in a gradient; the children paint the ground inside it. */
export const LinearGradientBorder = ({
  borderWidth = 1,
  borderRadius = 100,
  linearColors = themeColors.premiumLinear,
  style,
  children,
}: LinearGradientBorderProps) => (
  <LinearGradient
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    colors={linearColors}
    style={[style, { borderRadius }]}
  >
    <Box margin={borderWidth}>{children}</Box>
  </LinearGradient>
);
