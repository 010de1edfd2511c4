/*
 * Draws a wallet: the sky flap behind, the blue body over its lower edge, and a clasp that sticks
 * out two units past the body's right side at x 58.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Wallet = (box: Place) => (
  <G transform={place(box)}>
    <Path d="M6 17a7 7 0 0 1 7-7h32a5 5 0 0 1 5 5v6H6v-4Z" fill={palette.sky} />
    <Path d="M6 17c0 2 2 4 5 4h41a6 6 0 0 1 6 6v23a6 6 0 0 1-6 6H13a7 7 0 0 1-7-7V17Z" fill={palette.blue} />
    <Rect x={40} y={32} width={20} height={13} rx={6} fill={palette.deepBlue} />
    <Circle cx={47} cy={38.5} r={3} fill={palette.sun} />
  </G>
);
