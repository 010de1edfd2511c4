/*
 * A solid triangle pointing down, red by default and 16 units large.
 */
import { glyph } from './base/glyph';

export const SortDownIcon = glyph(
  'm213.66 101.66-80 80a8 8 0 0 1-11.32 0l-80-80A8 8 0 0 1 48 88h160a8 8 0 0 1 5.66 13.66',
  'red',
  16,
);
