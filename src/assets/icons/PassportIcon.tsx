/*
 * Cover, circle, the line across it and the short line below are one stroked path and share one
 * colour.
 */
import { lineGlyph } from './base/lineGlyph';

export const PassportIcon = lineGlyph(
  'M6.5 3.25h11a1.5 1.5 0 0 1 1.5 1.5v14.5a1.5 1.5 0 0 1-1.5 1.5h-11a1.5 1.5 0 0 1-1.5-1.5V4.75a1.5 1.5 0 0 1 1.5-1.5ZM15.25 10a3.25 3.25 0 1 1-6.5 0 3.25 3.25 0 0 1 6.5 0ZM8.75 10h6.5M9.5 16.75h5',
);
