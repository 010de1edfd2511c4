/*
 * A filled red circle with a minus cut out of it.
 */
import { glyph } from './base/glyph';

export const FABSTSellIcon = glyph(
  'M128 24a104 104 0 1 0 104 104A104.11 104.11 0 0 0 128 24m40 112H88a8 8 0 0 1 0-16h80a8 8 0 0 1 0 16',
  'red',
);
