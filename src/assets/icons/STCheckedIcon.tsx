/*
 * A thick tick without a box, blue unless the caller colours it.
 */
import { glyph } from './base/glyph';

export const STCheckedIcon = glyph(
  'm232.49 80.49-128 128a12 12 0 0 1-17 0l-56-56a12 12 0 1 1 17-17L96 183 215.51 63.51a12 12 0 0 1 17 17Z',
  'blue',
);
