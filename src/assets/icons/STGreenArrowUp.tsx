/*
 * An arrow with a shaft, green by default and 16 units large instead of 24.
 */
import { glyph } from './base/glyph';

export const STGreenArrowUp = glyph(
  'M208.49 120.49a12 12 0 0 1-17 0L140 69v147a12 12 0 0 1-24 0V69l-51.51 51.49a12 12 0 0 1-17-17l72-72a12 12 0 0 1 17 0l72 72a12 12 0 0 1 0 17',
  'green',
  16,
);
