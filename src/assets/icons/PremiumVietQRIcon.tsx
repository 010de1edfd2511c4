/*
 * Draws the mark in two greys and without a viewBox, so resizing changes only the canvas.
 */
import Svg, { type SvgProps } from 'react-native-svg';
import { VietQrMark } from '../drawings/VietQrMark';

export const PremiumVietQRIcon = (props: SvgProps) => (
  <Svg width={66} height={23} fill="none" {...props}>
    <VietQrMark letters="#E9E9E9" accent="#B3B3B3" />
  </Svg>
);
