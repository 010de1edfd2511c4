/*
 * An upward chevron with rounded ends, black unless the caller colours it.
 */
import { glyph } from './base/glyph';

export const STAngleUpIcon = glyph(
  'M213.66 165.66a8 8 0 0 1-11.32 0L128 91.31l-74.34 74.35a8 8 0 0 1-11.32-11.32l80-80a8 8 0 0 1 11.32 0l80 80a8 8 0 0 1 0 11.32',
);
