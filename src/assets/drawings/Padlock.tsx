/*
 * Draws a closed padlock. The shackle is stroked first, its legs reaching y 30, so that the body,
 * which starts at y 27, covers their ends.
 */
import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Padlock = (box: Place) => (
  <G transform={place(box)}>
    <Path d="M19 30V20a13 13 0 0 1 26 0v10" stroke={palette.sky} strokeWidth={6.5} fill="none" />
    <Rect x={9} y={27} width={46} height={33} rx={8} fill={palette.blue} />
    <Path
      d="M32 38a4.5 4.5 0 0 1 2.3 8.4V50a2.3 2.3 0 0 1-4.6 0v-3.6A4.5 4.5 0 0 1 32 38Z"
      fill={palette.sun}
    />
  </G>
);
