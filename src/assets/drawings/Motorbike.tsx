import { Circle, G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Motorbike = (box: Place) => (
  <G transform={place(box)}>
    <Path
      d="M39 14h5a3 3 0 0 1 2.9 2.3L52 40"
      stroke={palette.ink}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
    <Path
      d="M8 42c0-8 5-12 13-12h5a4 4 0 0 1 4 4v5h9.5l2.3-13.5A3 3 0 0 1 44.8 23h2.5L52 41.5 40.5 46H8v-4Z"
      fill={palette.blue}
    />
    <Path d="M11 27a3 3 0 0 1 3-3h13a5 5 0 0 1 5 5v1H14a3 3 0 0 1-3-3Z" fill={palette.ink} />
    {[15, 51].map((x) => (
      <G key={x}>
        <Circle cx={x} cy={48} r={9.5} fill={palette.ink} />
        <Circle cx={x} cy={48} r={4} fill={palette.sky} />
      </G>
    ))}
  </G>
);
