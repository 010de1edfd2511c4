/*
 * A filled green circle with a plus cut out of it.
 */
import { glyph } from './base/glyph';

export const FABSTBuyIcon = glyph(
  'M128 24a104 104 0 1 0 104 104A104.13 104.13 0 0 0 128 24m40 112h-32v32a8 8 0 0 1-16 0v-32H88a8 8 0 0 1 0-16h32V88a8 8 0 0 1 16 0v32h32a8 8 0 0 1 0 16',
  'green',
);
