import Svg, { Circle, type SvgProps } from 'react-native-svg';
import { palette } from '../drawings/palette';

const DOTS = [4, 14, 24, 34, 44, 54];

/** What stands in the place of an amount that the customer hides. */
export const HiddenBalanceIndicator = ({ color, fill, stroke, ...props }: SvgProps) => (
  <Svg width={58} height={16} viewBox="0 0 58 16" {...props}>
    {DOTS.map((x) => (
      <Circle key={x} cx={x} cy={8} r={3} fill={stroke ?? fill ?? color ?? palette.black} />
    ))}
  </Svg>
);
