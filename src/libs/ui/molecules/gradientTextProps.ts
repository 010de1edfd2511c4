import type { Gradient } from '@/core/theme';
import type { TextProps } from '../atoms/Text';

export interface GradientTextProps extends Omit<TextProps, 'children' | 'style' | 'color'> {
  children?: string;
  colors?: Gradient;
  /** Where the gradient begins and ends, in fractions of the text's box. */
  start?: { x: number; y: number };
  end?: { x: number; y: number };
}

export const GRADIENT = {
  colors: ['#00197D', '#00A1F4'] as Gradient,
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
};
