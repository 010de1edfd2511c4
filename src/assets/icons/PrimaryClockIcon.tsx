/*
 * Ring and hands are one outline, blue unless the caller passes a colour.
 */
import { glyph } from './base/glyph';

export const PrimaryClockIcon = glyph(
  'M128 24a104 104 0 1 0 104 104A104.11 104.11 0 0 0 128 24m0 192a88 88 0 1 1 88-88 88.1 88.1 0 0 1-88 88m64-88a8 8 0 0 1-8 8h-56a8 8 0 0 1-8-8V72a8 8 0 0 1 16 0v48h48a8 8 0 0 1 8 8',
  'blue',
);
