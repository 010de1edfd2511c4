/*
 * A round speech bubble with three dots cut out. Its colour is the string `palette.blue` holds
 * when the module loads.
 */
import { palette } from '../drawings/palette';
import { glyph } from './base/glyph';

export const FABChatIcon = glyph(
  'M128 24a104 104 0 0 0-91.82 152.88l-11.35 34.05a16 16 0 0 0 20.24 20.24l34.05-11.35A104 104 0 1 0 128 24M84 140a12 12 0 1 1 12-12 12 12 0 0 1-12 12m44 0a12 12 0 1 1 12-12 12 12 0 0 1-12 12m44 0a12 12 0 1 1 12-12 12 12 0 0 1-12 12',
  palette.blue,
);
