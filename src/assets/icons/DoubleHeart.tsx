/*
 * Two hearts: a rose one behind, a slightly smaller one over its lower right.
 */
import { Heart } from '../drawings/Heart';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const DoubleHeart = picture(28, 28, () => (
  <>
    <Heart x={1} y={3} size={19} tint={palette.rose} />
    <Heart x={10} y={9} size={17} />
  </>
));
