import { useIsPremium } from '@/core/state';
import { themeColors, type Gradient } from '@/core/theme';
import type { TextProps } from '../atoms/Text';

export interface GradientTextProps extends Omit<TextProps, 'children' | 'style' | 'color'> {
  children?: string;
  colors?: Gradient;
  /** Where the gradient begins and ends, in fractions of the text's box. */
  start?: { x: number; y: number };
  end?: { x: number; y: number };
}

const BLUE: Gradient = ['#00197D', '#00A1F4'];

/** The gradient, and what is left for the text. */
export const useGradient = (props: GradientTextProps) => {
  const { colors, start = { x: 0, y: 0 }, end = { x: 1, y: 0 }, ...text } = props;
  const usual = useIsPremium() ? themeColors.premiumLinear : BLUE;
  return { colors: colors ?? usual, start, end, text };
};
