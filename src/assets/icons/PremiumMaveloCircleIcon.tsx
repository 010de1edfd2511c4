import { glyph } from './base/glyph';

export const PremiumMaveloCircleIcon = glyph(
  'M128 24a104 104 0 1 0 104 104A104.11 104.11 0 0 0 128 24M40 128a88.1 88.1 0 0 1 88-88v176a88.1 88.1 0 0 1-88-88',
);
