/*
 * The exclamation mark is cut out of the triangle and shows the background. Orange is only the
 * default, so a caller's colour replaces it.
 */
import { palette } from '../drawings/palette';
import { glyph } from './base/glyph';

export const Warning = glyph(
  'M236.8 188.09 149.35 36.22a24.76 24.76 0 0 0-42.7 0L19.2 188.09a23.51 23.51 0 0 0 0 23.72A24.35 24.35 0 0 0 40.55 224h174.9a24.35 24.35 0 0 0 21.33-12.19 23.51 23.51 0 0 0 .02-23.72M120 104a8 8 0 0 1 16 0v40a8 8 0 0 1-16 0Zm8 88a12 12 0 1 1 12-12 12 12 0 0 1-12 12',
  palette.orange,
);
