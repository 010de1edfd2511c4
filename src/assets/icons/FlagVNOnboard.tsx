/*
 * The Vietnamese flag as a disc. The star's middle lands at x 4.8 + 12 × 0.6 = 12, the disc's own
 * centre.
 */
import { Circle, Path } from 'react-native-svg';
import { star } from '../drawings/star';
import { picture } from './base/picture';

export const FlagVNOnboard = picture(24, 24, () => (
  <>
    <Circle cx={12} cy={12} r={12} fill="#DA251D" />
    <Path d={star} fill="#FFEB3B" transform="translate(4.8 4.6) scale(0.6)" />
  </>
));
