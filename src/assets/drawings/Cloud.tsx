import { G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

interface CloudProps extends Place {
  tint?: string;
}

export const Cloud = ({ tint = palette.mist, ...box }: CloudProps) => (
  <G transform={place(box)}>
    <Path
      d="M16 50C8.3 50 3 45 3 38.5 3 32.5 7.5 28 13.5 27.3 15 18.5 22.5 13 31 13c8 0 14.5 4.8 17 12 7.5.5 13 5.7 13 12.5C61 44.6 55.5 50 48 50H16Z"
      fill={tint}
    />
  </G>
);
