import { Circle, G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

const CLOTHES = {
  blue: palette.blue,
  green: palette.green,
  sun: palette.sun,
  rose: palette.rose,
  sky: palette.sky,
};

interface PersonProps extends Place {
  clothes?: keyof typeof CLOTHES;
}

/** Head and shoulders. */
export const Person = ({ clothes = 'blue', ...box }: PersonProps) => (
  <G transform={place(box)}>
    <Path d="M6 62c0-16 11-24 26-24s26 8 26 24H6Z" fill={CLOTHES[clothes]} />
    <Path d="M25 32h14v8a7 7 0 0 1-14 0v-8Z" fill="#F0B48F" />
    <Circle cx={32} cy={22} r={13} fill="#FFD2B3" />
    <Path
      d="M18.5 22C17 11 23.5 5 32 5s15 6 13.5 17c-2.5-1-4-3.5-4.5-6.5-5 2.5-13.5 2.5-18 0-.5 3-2 5.5-4.5 6.5Z"
      fill={palette.ink}
    />
  </G>
);
