/*
 * The downward counterpart of STGreenArrowUp, with the same size and red by default.
 */
import { glyph } from './base/glyph';

export const STRedArrowDown = glyph(
  'm208.49 152.49-72 72a12 12 0 0 1-17 0l-72-72a12 12 0 0 1 17-17L116 187V40a12 12 0 0 1 24 0v147l51.51-51.52a12 12 0 0 1 17 17Z',
  'red',
  16,
);
