/*
 * A filled amber circle with an exclamation mark cut out of it.
 */
import { glyph } from './base/glyph';

export const AlertCircleIcon = glyph(
  'M128 24a104 104 0 1 0 104 104A104.11 104.11 0 0 0 128 24m-8 56a8 8 0 0 1 16 0v56a8 8 0 0 1-16 0Zm8 104a12 12 0 1 1 12-12 12 12 0 0 1-12 12',
  'amber',
);
