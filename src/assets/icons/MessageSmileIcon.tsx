import { lineGlyph } from './base/lineGlyph';

export const MessageSmileIcon = lineGlyph(
  'M12 3.5a8.5 8.5 0 1 1-4 16l-3.8 1 1-3.8A8.5 8.5 0 0 1 12 3.5ZM8.8 13.3a4 4 0 0 0 6.4 0M9.2 9.5v.01M14.8 9.5v.01',
);
