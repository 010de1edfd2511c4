/*
 * Draws the mark with pale letters and no viewBox, so resizing changes only the canvas.
 */
import Svg, { type SvgProps } from 'react-native-svg';
import { NapasMark } from '../drawings/NapasMark';

export const PremiumNapasIcon = (props: SvgProps) => (
  <Svg width={66} height={23} fill="none" {...props}>
    <NapasMark letters="#E9E9E9" />
  </Svg>
);
