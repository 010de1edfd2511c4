/*
 * Two speech bubbles; the sky one is drawn first, so the other overlaps it.
 */
import { Bubble } from '../drawings/Bubble';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const ChatColors = picture(32, 32, () => (
  <>
    <Bubble x={9} y={1} size={22} tint={palette.sky} />
    <Bubble x={1} y={9} size={22} />
  </>
));
