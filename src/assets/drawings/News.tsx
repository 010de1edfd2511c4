/*
 * Draws a newspaper, back to front: the sky-coloured back page, the white sheet over it, then
 * headline, picture block and text bars. The three short bars start at y 28, 33 and 38; the last
 * ends at 41, level with the amber block's foot.
 */
import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const News = (box: Place) => (
  <G transform={place(box)}>
    <Path d="M46 20h9a4 4 0 0 1 4 4v24a7 7 0 0 1-7 7h-6V20Z" fill={palette.sky} />
    <Path
      d="M5 13a4 4 0 0 1 4-4h36a4 4 0 0 1 4 4v35a7 7 0 0 0 3 7H12a7 7 0 0 1-7-7V13Z"
      fill={palette.white}
    />
    <Rect x={11} y={16} width={32} height={6} rx={2} fill={palette.blue} />
    <Rect x={11} y={28} width={14} height={13} rx={2} fill={palette.amber} />
    {[28, 33, 38].map((y) => (
      <Rect key={y} x={29} y={y} width={14} height={3} rx={1.5} fill={palette.sky} />
    ))}
    <Rect x={11} y={46} width={32} height={3} rx={1.5} fill={palette.sky} />
  </G>
);
