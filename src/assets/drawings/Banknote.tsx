import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Banknote = (box: Place) => (
  <G transform={place(box)}>
    <Rect x={2} y={14} width={60} height={36} rx={5} fill={palette.green} />
    <Path d="M12 19h40a7 7 0 0 0 5 5v16a7 7 0 0 0-5 5H12a7 7 0 0 0-5-5V24a7 7 0 0 0 5-5Z" fill="#B6EBD9" />
    <Circle cx={32} cy={32} r={9} fill={palette.green} />
    <Circle cx={16} cy={32} r={2.5} fill={palette.green} />
    <Circle cx={48} cy={32} r={2.5} fill={palette.green} />
  </G>
);
