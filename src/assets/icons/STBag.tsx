/*
 * The inner rectangle is a hole in the outer one, which leaves a frame around the handle.
 */
import { glyph } from './base/glyph';

export const STBag = glyph(
  'M216 40H40a16 16 0 0 0-16 16v144a16 16 0 0 0 16 16h176a16 16 0 0 0 16-16V56a16 16 0 0 0-16-16m0 160H40V56h176zM176 88a48 48 0 0 1-96 0 8 8 0 0 1 16 0 32 32 0 0 0 64 0 8 8 0 0 1 16 0',
);
