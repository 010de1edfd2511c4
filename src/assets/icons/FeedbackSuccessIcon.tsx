/*
 * A large speech bubble with a heart over its lower right corner.
 */
import { Bubble } from '../drawings/Bubble';
import { Heart } from '../drawings/Heart';
import { scene } from './base/scene';

export const FeedbackSuccessIcon = scene(() => (
  <>
    <Bubble x={34} y={36} size={92} />
    <Heart x={94} y={84} size={38} />
  </>
));
