import { Circle, G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Car = (box: Place) => (
  <G transform={place(box)}>
    <Path d="M12 29 17.6 17a5 5 0 0 1 4.5-3h17.4a5 5 0 0 1 4.1 2.1L52 29H12Z" fill={palette.ink} />
    <Path
      d="M18 28 21.6 19.6a2 2 0 0 1 1.8-1.1H30V28H18Zm15 0v-9.5h5.8a2 2 0 0 1 1.6.8L46 28H33Z"
      fill={palette.sky}
    />
    <Path
      d="M4 36a9 9 0 0 1 9-9h37a10 10 0 0 1 10 10v6a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4v-7Z"
      fill={palette.blue}
    />
    <Path d="M54 33h5.2c.5 1.2.8 2.6.8 4v1h-4a2 2 0 0 1-2-2v-3Z" fill={palette.sun} />
    {[17, 47].map((x) => (
      <G key={x}>
        <Circle cx={x} cy={47} r={8} fill={palette.ink} />
        <Circle cx={x} cy={47} r={3.4} fill={palette.sky} />
      </G>
    ))}
  </G>
);
