import { Circle, G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Bell = (box: Place) => (
  <G transform={place(box)}>
    <Circle cx={32} cy={52} r={8} fill={palette.amber} />
    <Path
      d="M32 4a4 4 0 0 1 4 4v1.5c8.5 1.8 14 9 14 18 0 9.5 3 13 5.5 16 2 2.5.5 6.5-3 6.5h-41c-3.5 0-5-4-3-6.5 2.5-3 5.5-6.5 5.5-16 0-9 5.5-16.2 14-18V8a4 4 0 0 1 4-4Z"
      fill={palette.blue}
    />
    <Path d="M22 28c0-5 3-8.5 7-10" stroke={palette.sky} strokeWidth={4} strokeLinecap="round" fill="none" />
  </G>
);
