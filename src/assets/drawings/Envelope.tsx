import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Envelope = (box: Place) => (
  <G transform={place(box)}>
    <Rect x={4} y={14} width={56} height={40} rx={7} fill={palette.sky} />
    <Path d="M5.5 49.5 24 34h16l18.5 15.5A7 7 0 0 1 53 54H11a7 7 0 0 1-5.5-4.5Z" fill={palette.white} />
    <Path d="M5 18.5A7 7 0 0 1 11 14h42a7 7 0 0 1 6 4.5L36.5 37a7 7 0 0 1-9 0L5 18.5Z" fill={palette.blue} />
  </G>
);
