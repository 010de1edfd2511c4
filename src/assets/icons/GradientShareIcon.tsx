/*
 * Three circles joined by two bars form one outline, which gradientGlyph fills in blue.
 */
import { gradientGlyph } from './base/gradientGlyph';

export const GradientShareIcon = gradientGlyph(
  'M212 200a36 36 0 1 1-69.85-12.25l-53-34.05a36 36 0 1 1 0-51.4l53-34a36.09 36.09 0 1 1 8.67 13.45l-53 34.05a36 36 0 0 1 0 24.5l53 34.05A36 36 0 0 1 212 200',
);
