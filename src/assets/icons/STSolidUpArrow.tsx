/*
 * STSolidDownArrow turned upside down on the same canvas, so swapping them moves nothing around
 * them.
 */
import { Path } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const STSolidUpArrow = picture(11, 8, () => (
  <Path d="M1 8h9a1 1 0 0 0 .8-1.6L6.3.4a1 1 0 0 0-1.6 0l-4.5 6A1 1 0 0 0 1 8Z" fill={palette.blue} />
));
