/*
 * Mirrors STHalfLeftDownArrow; with the straight edges touching, the two halves form the 11-unit
 * arrow.
 */
import { Path } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const STHalfRightDownArrow = picture(5.5, 8, () => (
  <Path d="M4.5 0H0v8a1 1 0 0 0 .8-.4l4.5-6A1 1 0 0 0 4.5 0Z" fill={palette.blue} />
));
