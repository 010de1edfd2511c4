/*
 * Draws a tall and a low block with rows of windows. The ground bar comes last, covering y 55 to
 * 60, and so hides the feet of both blocks at y 58.
 */
import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

/**
 * Tops of the window rows. The low block's roof is at y 24, so only the rows at 34 and 43 get a
 * window there.
 */
const WINDOWS = [16, 25, 34, 43];

/** Two blocks of flats. */
export const Towers = (box: Place) => (
  <G transform={place(box)}>
    <Path d="M10 11a4 4 0 0 1 4-4h17a4 4 0 0 1 4 4v47H10V11Z" fill={palette.blue} />
    <Path d="M35 24h15a4 4 0 0 1 4 4v30H35V24Z" fill={palette.sky} />
    {WINDOWS.map((y) => (
      <G key={y} fill={palette.white}>
        <Rect x={15.5} y={y} width={5} height={5} rx={1} />
        <Rect x={24.5} y={y} width={5} height={5} rx={1} />
        {y > 25 && <Rect x={42} y={y} width={5} height={5} rx={1} fill={palette.white} />}
      </G>
    ))}
    <Rect x={4} y={55} width={56} height={5} rx={2.5} fill={palette.deepBlue} />
  </G>
);
