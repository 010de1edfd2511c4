/*
 * Two chart candles, each an outlined body with a wick above and below.
 */
import { lineGlyph } from './base/lineGlyph';

export const ChartCandlestickIcon = lineGlyph(
  'M7 3.5v3M7 14.5v4M4.75 6.5h4.5v8h-4.5zM17 5.5v4M17 16.5v4M14.75 9.5h4.5v7h-4.5z',
);
