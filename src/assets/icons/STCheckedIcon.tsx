import { glyph } from './base/glyph';

export const STCheckedIcon = glyph(
  'm229.66 77.66-128 128a8 8 0 0 1-11.32 0l-56-56a8 8 0 0 1 11.32-11.32L96 188.69 218.34 66.34a8 8 0 0 1 11.32 11.32',
);
