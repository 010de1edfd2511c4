import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

interface IdCardProps extends Place {
  paper?: string;
}

export const IdCard = ({ paper = palette.white, ...box }: IdCardProps) => (
  <G transform={place(box)}>
    <Rect x={3} y={11} width={58} height={42} rx={7} fill={paper} />
    <Path d="M10 11h44a7 7 0 0 1 7 7v3H3v-3a7 7 0 0 1 7-7Z" fill={palette.blue} />
    <Circle cx={19} cy={32.5} r={5} fill={palette.sky} />
    <Path d="M10 47c0-5.5 4-8 9-8s9 2.5 9 8H10Z" fill={palette.sky} />
    {[28, 35, 42].map((y) => (
      <Rect key={y} x={34} y={y} width={y === 42 ? 12 : 20} height={3.4} rx={1.7} fill={palette.sky} />
    ))}
  </G>
);
