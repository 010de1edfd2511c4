import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Bulb = (box: Place) => (
  <G transform={place(box)}>
    <Path
      d="M32 4c11.6 0 20 8.8 20 19.5 0 7-3.5 11.5-7 15.5-2 2.3-2.5 4-2.5 6.5h-21c0-2.5-.5-4.2-2.5-6.5-3.5-4-7-8.5-7-15.5C12 12.8 20.4 4 32 4Z"
      fill={palette.sun}
    />
    <Path
      d="M26 27.5 32 33l6-5.5M32 33v12"
      stroke={palette.amber}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Rect x={22} y={45.5} width={20} height={6} rx={2} fill={palette.sky} />
    <Path d="M24 53.5h16V55a5 5 0 0 1-5 5h-6a5 5 0 0 1-5-5v-1.5Z" fill={palette.blue} />
  </G>
);
