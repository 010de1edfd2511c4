import { glyph } from './base/glyph';

export const GoogleCircleIcon = glyph(
  'M128 24a104 104 0 1 0 104 104A104 104 0 0 0 128 24m0 184a80 80 0 1 1 53.34-139.63 8 8 0 0 1-10.67 11.92A64 64 0 1 0 191.5 136H128a8 8 0 0 1 0-16h72a8 8 0 0 1 8 8 80.09 80.09 0 0 1-80 80',
);
