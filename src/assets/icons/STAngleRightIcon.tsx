import { glyph } from './base/glyph';

export const STAngleRightIcon = glyph(
  'm181.66 133.66-80 80a8 8 0 0 1-11.32-11.32L164.69 128 90.34 53.66a8 8 0 0 1 11.32-11.32l80 80a8 8 0 0 1 0 11.32',
);
