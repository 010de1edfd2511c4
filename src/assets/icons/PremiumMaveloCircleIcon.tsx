/*
 * Draws a gold mark in a ring whose middle, 20.5, is half the height of 41. Without a viewBox, a
 * larger size does not enlarge the drawing.
 */
import Svg, { type SvgProps } from 'react-native-svg';
import { GoldRing } from '../drawings/gold';
import { GoldMark } from '../drawings/GoldMark';

export const PremiumMaveloCircleIcon = (props: SvgProps) => (
  <Svg width={40} height={41} fill="none" {...props}>
    <GoldRing middle={20.5} />
    <GoldMark x={9} y={9} size={22} />
  </Svg>
);
