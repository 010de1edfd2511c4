import { G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

interface HeartProps extends Place {
  tint?: string;
}

export const Heart = ({ tint = palette.red, ...box }: HeartProps) => (
  <G transform={place(box)}>
    <Path
      d="M29.3 55.8C13.5 45.5 4 36 4 24.5A15 15 0 0 1 19 9.5c5.3 0 10 2.6 13 7 3-4.4 7.7-7 13-7a15 15 0 0 1 15 15c0 11.5-9.5 21-25.3 31.3a5 5 0 0 1-5.4 0Z"
      fill={tint}
    />
  </G>
);
