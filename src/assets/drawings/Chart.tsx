import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

/** Rising columns under a rising line. */
export const Chart = (box: Place) => (
  <G transform={place(box)}>
    <Rect x={6} y={42} width={10} height={16} rx={3} fill={palette.sky} />
    <Rect x={20} y={35} width={10} height={23} rx={3} fill={palette.sky} />
    <Rect x={34} y={28} width={10} height={30} rx={3} fill={palette.blue} />
    <Rect x={48} y={18} width={10} height={40} rx={3} fill={palette.deepBlue} />
    <Path
      d="M8 29 24 19l9 5L52 7"
      stroke={palette.amber}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Circle cx={52} cy={7} r={4.5} fill={palette.amber} />
  </G>
);
