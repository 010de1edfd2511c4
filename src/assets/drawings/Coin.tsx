import { Circle, G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

const DONG =
  'M30.5 43.2c-6 0-10-4.7-10-11.6 0-6.8 4-11.4 10-11.4 2.7 0 4.9 1 6.3 2.9v-4.8h-4.4a2.2 2.2 0 0 1 0-4.4h4.4v-.7a2.7 2.7 0 0 1 5.4 0v.7h1.6a2.2 2.2 0 0 1 0 4.4h-1.6v22a2.7 2.7 0 0 1-5.4 0v-.3c-1.5 2.1-3.6 3.2-6.3 3.2Zm1.2-4.7c3.2 0 5.2-2.6 5.2-6.9 0-4.2-2-6.7-5.2-6.7-3.3 0-5.3 2.5-5.3 6.7 0 4.3 2 6.9 5.3 6.9ZM24 47h17.5a2.2 2.2 0 0 1 0 4.4H24a2.2 2.2 0 0 1 0-4.4Z';

export const Coin = (box: Place) => (
  <G transform={place(box)}>
    <Circle cx={32} cy={32} r={30} fill={palette.amber} />
    <Circle cx={32} cy={30.5} r={28.5} fill={palette.sun} />
    <Circle
      cx={32}
      cy={30.5}
      r={23.5}
      stroke={palette.amber}
      strokeWidth={2}
      strokeOpacity={0.55}
      fill="none"
    />
    <Path d={DONG} fill={palette.amber} transform="translate(0 -1.5)" />
  </G>
);
