/*
 * Draws a white play triangle on a red rounded rectangle, which leaves space above and below in
 * the square canvas.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const YTIcon = picture(24, 24, () => (
  <>
    <Rect x={1} y={4.5} width={22} height={15} rx={4.5} fill="#FF0000" />
    <Path d="m10 8.7 5.5 3.3L10 15.3V8.7Z" fill={palette.white} strokeLinejoin="round" />
  </>
));
