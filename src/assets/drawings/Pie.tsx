/*
 * Draws a pie chart on a circle centred at 30,34. The sun-coloured quarter has its corner near
 * 33.5,30.5, which makes it look pulled out to the upper right.
 */
import { Circle, G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Pie = (box: Place) => (
  <G transform={place(box)}>
    <Circle cx={30} cy={34} r={25} fill={palette.blue} />
    <Path d="M30 34 47.7 51.7A25 25 0 0 1 9.5 48.3L30 34Z" fill={palette.sky} />
    <Path
      d="M35 4.5A25 25 0 0 1 59.5 29a1.5 1.5 0 0 1-1.5 1.5H36.5A3 3 0 0 1 33.5 27.5V6A1.5 1.5 0 0 1 35 4.5Z"
      fill={palette.sun}
    />
  </G>
);
