import { glyph } from './base/glyph';

export const ZaloLogoColors = glyph(
  'M232 128a104 104 0 0 1-152.88 91.82l-34.05 11.35a16 16 0 0 1-20.24-20.24l11.35-34.05A104 104 0 1 1 232 128',
);
