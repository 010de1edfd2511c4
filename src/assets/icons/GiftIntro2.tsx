/*
 * An envelope with a smaller heart drawn after it, over its upper part.
 */
import { Envelope } from '../drawings/Envelope';
import { Heart } from '../drawings/Heart';
import { scene } from './base/scene';

export const GiftIntro2 = scene(() => (
  <>
    <Envelope x={34} y={44} size={92} />
    <Heart x={62} y={30} size={36} />
  </>
));
