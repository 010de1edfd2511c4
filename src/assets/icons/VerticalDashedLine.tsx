/*
 * Five four-unit dashes start every eight units, from y 1 to y 37.
 */
import { lineGlyph } from './base/lineGlyph';

export const VerticalDashedLine = lineGlyph('M1 1v4M1 9v4M1 17v4M1 25v4M1 33v4', 'sky', 2, 38);
