import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

const PAPERS = { blue: ['blue', 'deepBlue'], red: ['red', 'deepRed'] } as const;

interface GiftProps extends Place {
  paper?: keyof typeof PAPERS;
}

export const Gift = ({ paper = 'blue', ...box }: GiftProps) => (
  <G transform={place(box)}>
    <Path
      d="M32 19C22 21 14 18 14 12c0-4 3-7 7-7 6 0 10 6 11 14Zm0 0c10 2 18-1 18-7 0-4-3-7-7-7-6 0-10 6-11 14Z"
      fill="none"
      stroke={palette.amber}
      strokeWidth={5}
      strokeLinejoin="round"
    />
    <Path d="M9 30h46v25a5 5 0 0 1-5 5H14a5 5 0 0 1-5-5V30Z" fill={palette[PAPERS[paper][0]]} />
    <Rect x={4} y={18} width={56} height={14} rx={4} fill={palette[PAPERS[paper][1]]} />
    <Rect x={27} y={18} width={10} height={42} fill={palette.sun} />
  </G>
);
