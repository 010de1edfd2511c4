import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

const DAYS = [0, 1, 2, 3, 4, 5, 6, 7];

export const Calendar = (box: Place) => (
  <G transform={place(box)}>
    <Rect x={6} y={10} width={52} height={48} rx={8} fill={palette.white} />
    <Path d="M14 10h36a8 8 0 0 1 8 8v8H6v-8a8 8 0 0 1 8-8Z" fill={palette.blue} />
    <Rect x={17} y={4} width={5} height={12} rx={2.5} fill={palette.deepBlue} />
    <Rect x={42} y={4} width={5} height={12} rx={2.5} fill={palette.deepBlue} />
    {DAYS.map((day) => (
      <Rect
        key={day}
        x={13 + (day % 4) * 10.3}
        y={33 + Math.floor(day / 4) * 11}
        width={7}
        height={7}
        rx={2}
        fill={day === 6 ? palette.amber : palette.sky}
      />
    ))}
  </G>
);
