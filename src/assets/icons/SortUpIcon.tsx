/*
 * A solid triangle pointing up, green by default and 16 units large.
 */
import { glyph } from './base/glyph';

export const SortUpIcon = glyph(
  'M215.39 163.06A8 8 0 0 1 208 168H48a8 8 0 0 1-5.66-13.66l80-80a8 8 0 0 1 11.32 0l80 80a8 8 0 0 1 1.73 8.72',
  'green',
  16,
);
