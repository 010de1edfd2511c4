/*
 * Draws a slanted pen in three fills. The sun-coloured end is painted over the barrel's top, and
 * the ink tip shares the barrel's edge from 10.5,42 to 22,53.5.
 */
import { G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Pen = (box: Place) => (
  <G transform={place(box)}>
    <Path d="M45 7.5a5 5 0 0 1 7 0l4.5 4.5a5 5 0 0 1 0 7L22 53.5 10.5 42 45 7.5Z" fill={palette.blue} />
    <Path d="M38.5 14 50 25.5l6.5-6.5a5 5 0 0 0 0-7L52 7.5a5 5 0 0 0-7 0L38.5 14Z" fill={palette.sun} />
    <Path d="M10.5 42 22 53.5 8 58.5c-1.7.6-3.2-1-2.6-2.6L10.5 42Z" fill={palette.ink} />
  </G>
);
