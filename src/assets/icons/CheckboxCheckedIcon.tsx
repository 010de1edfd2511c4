import { glyph } from './base/glyph';

/** An empty box: what a checkbox shows until it is ticked. */
export const CheckboxCheckedIcon = glyph(
  'M208 32H48a16 16 0 0 0-16 16v160a16 16 0 0 0 16 16h160a16 16 0 0 0 16-16V48a16 16 0 0 0-16-16m0 176H48V48h160z',
);
