/*
 * A zigzag line that climbs to the right and ends in an arrowhead.
 */
import { glyph } from './base/glyph';

export const ArrowTrendUpIcon = glyph(
  'M240 56v64a8 8 0 0 1-16 0V75.31l-82.34 82.35a8 8 0 0 1-11.32 0L96 123.31l-66.34 66.35a8 8 0 0 1-11.32-11.32l72-72a8 8 0 0 1 11.32 0L136 140.69 212.69 64H168a8 8 0 0 1 0-16h64a8 8 0 0 1 8 8',
);
