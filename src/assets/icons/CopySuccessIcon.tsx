/*
 * A filled green circle with a tick cut out of its middle.
 */
import { glyph } from './base/glyph';

export const CopySuccessIcon = glyph(
  'M128 24a104 104 0 1 0 104 104A104.11 104.11 0 0 0 128 24m45.66 85.66-56 56a8 8 0 0 1-11.32 0l-24-24a8 8 0 0 1 11.32-11.32L112 148.69l50.34-50.35a8 8 0 0 1 11.32 11.32',
  'green',
);
