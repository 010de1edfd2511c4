import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Mailbox = (box: Place) => (
  <G transform={place(box)}>
    <Rect x={29} y={42} width={6} height={20} fill={palette.ink} />
    <Path d="M17 14h29a13 13 0 0 1 13 13v15a3 3 0 0 1-3 3H17V14Z" fill={palette.blue} />
    <Path
      d="M17 14a13 13 0 0 1 13 13v15a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V27a13 13 0 0 1 13-13Z"
      fill={palette.sky}
    />
    <Rect x={9} y={28} width={16} height={4} rx={2} fill={palette.white} />
    <Path d="M44 30V6h9a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2h-5v15a2 2 0 0 1-4 0Z" fill={palette.amber} />
  </G>
);
