import { Backdrop } from '../drawings/Backdrop';
import { Gift } from '../drawings/Gift';
import { Heart } from '../drawings/Heart';
import { palette } from '../drawings/palette';
import { Sparkle } from '../drawings/Sparkle';
import { picture } from '../icons/base/picture';

/** Fills the screen on which gifts are introduced. */
export const GiftIntro = picture(390, 844, () => (
  <>
    <Backdrop width={390} height={844} tone="rose" />
    <Heart x={34} y={112} size={40} tint={palette.white} turn={-14} />
    <Sparkle x={300} y={96} size={44} />
    <Gift x={155} y={104} size={80} paper="red" />
    <Sparkle x={36} y={668} size={36} />
    <Heart x={312} y={660} size={44} tint={palette.white} turn={12} />
  </>
));
