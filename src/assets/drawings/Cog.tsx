import { Circle, G, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

interface CogProps extends Place {
  tint?: string;
}

const TEETH = [0, 45, 90, 135];

export const Cog = ({ tint = palette.blue, ...box }: CogProps) => (
  <G transform={place(box)}>
    {TEETH.map((angle) => (
      <Rect
        key={angle}
        x={25.5}
        y={2}
        width={13}
        height={60}
        rx={4}
        fill={tint}
        transform={`rotate(${angle} 32 32)`}
      />
    ))}
    <Circle cx={32} cy={32} r={22} fill={tint} />
    <Circle cx={32} cy={32} r={10} fill={palette.white} />
  </G>
);
