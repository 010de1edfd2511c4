/*
 * Groups one large sparkle in its default tint with two small amber ones to its right, above and
 * below.
 */
import { Sparkle } from '../drawings/Sparkle';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const Sparking = picture(24, 24, () => (
  <>
    <Sparkle x={1} y={6} size={16} />
    <Sparkle x={14} y={1} size={9} tint={palette.amber} />
    <Sparkle x={15} y={15} size={7} tint={palette.amber} />
  </>
));
