/*
 * A filled triangle with rounded corners, whose tip lies at x 5.5, the middle of the canvas.
 */
import { Path } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const STSolidDownArrow = picture(11, 8, () => (
  <Path d="M1 0h9a1 1 0 0 1 .8 1.6l-4.5 6a1 1 0 0 1-1.6 0l-4.5-6A1 1 0 0 1 1 0Z" fill={palette.blue} />
));
