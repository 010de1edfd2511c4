import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

const COLUMNS = [13, 28, 43];

export const Bank = (box: Place) => (
  <G transform={place(box)}>
    <Rect x={10} y={27} width={44} height={24} fill={palette.white} />
    {COLUMNS.map((x) => (
      <Rect key={x} x={x} y={27} width={8} height={24} fill={palette.sky} />
    ))}
    <Path
      d="M30 6.6a4 4 0 0 1 4 0l24 13.7a3 3 0 0 1 1.5 2.6V25a3 3 0 0 1-3 3h-49a3 3 0 0 1-3-3v-2.1A3 3 0 0 1 6 20.3L30 6.6Z"
      fill={palette.blue}
    />
    <Circle cx={32} cy={18} r={4} fill={palette.sun} />
    <Rect x={8} y={48} width={48} height={5} fill={palette.blue} />
    <Rect x={4} y={52} width={56} height={6} rx={2.5} fill={palette.deepBlue} />
  </G>
);
