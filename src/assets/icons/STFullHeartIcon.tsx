/*
 * A solid heart whose default colour is the palette's red value; glyph takes such a value as well
 * as a colour name.
 */
import { palette } from '../drawings/palette';
import { glyph } from './base/glyph';

export const STFullHeartIcon = glyph(
  'M240 102c0 70-103.79 126.66-108.21 129a8 8 0 0 1-7.58 0C119.79 228.66 16 172 16 102a62.07 62.07 0 0 1 62-62c20.65 0 38.73 8.88 50 23.89C139.27 48.88 157.35 40 178 40a62.07 62.07 0 0 1 62 62',
  palette.red,
);
