/*
 * An empty ring 16 units thick, between radii of 104 and 88.
 */
import { glyph } from './base/glyph';

export const STUnroundCheckedIcon = glyph(
  'M128 24a104 104 0 1 0 104 104A104.11 104.11 0 0 0 128 24m0 192a88 88 0 1 1 88-88 88.1 88.1 0 0 1-88 88',
);
