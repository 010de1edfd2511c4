/*
 * The Vietnamese flag. Scaled by 0.46 and shifted, the star's middle at 12,12 lands at about 12,8,
 * the centre of the flag.
 */
import { Path, Rect } from 'react-native-svg';
import { star } from '../drawings/star';
import { picture } from './base/picture';

export const FlagVN = picture(24, 16, () => (
  <>
    <Rect width={24} height={16} rx={2.5} fill="#DA251D" />
    <Path d={star} fill="#FFEB3B" transform="translate(6.5 2.5) scale(0.46)" />
  </>
));
