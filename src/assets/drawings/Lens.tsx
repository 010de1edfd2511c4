import { Circle, G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Lens = (box: Place) => (
  <G transform={place(box)}>
    <Path d="M42 42 57 57" stroke={palette.amber} strokeWidth={9} strokeLinecap="round" />
    <Circle cx={27} cy={27} r={20.5} fill={palette.white} stroke={palette.blue} strokeWidth={6} />
    <Path
      d="M16 27a11 11 0 0 1 11-11"
      stroke={palette.sky}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
  </G>
);
