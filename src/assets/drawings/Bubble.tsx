import { Circle, G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

interface BubbleProps extends Place {
  tint?: string;
}

export const Bubble = ({ tint = palette.blue, ...box }: BubbleProps) => (
  <G transform={place(box)}>
    <Path
      d="M32 6c15.5 0 28 10.5 28 24S47.5 54 32 54c-3.4 0-6.7-.5-9.7-1.4L11 58c-1.8.8-3.7-1-3-2.8l2.8-8C6.6 42.8 4 37 4 30 4 16.5 16.5 6 32 6Z"
      fill={tint}
    />
    {[20, 32, 44].map((x) => (
      <Circle key={x} cx={x} cy={30} r={3.6} fill={palette.white} />
    ))}
  </G>
);
