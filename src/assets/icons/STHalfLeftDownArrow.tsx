/*
 * The left half of STSolidDownArrow, cut at 5.5 of its 11 units; the straight edge faces right.
 */
import { Path } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const STHalfLeftDownArrow = picture(5.5, 8, () => (
  <Path d="M1 0h4.5v8a1 1 0 0 1-.8-.4l-4.5-6A1 1 0 0 1 1 0Z" fill={palette.blue} />
));
