/*
 * Two people on one ground. The heart stays outside `OnGround` and is centred between them, near
 * the top of the scene.
 */
import { OnGround } from '../drawings/Ground';
import { Heart } from '../drawings/Heart';
import { Person } from '../drawings/Person';
import { scene } from './base/scene';

export const GiftIntro3 = scene(() => (
  <>
    <OnGround>
      <Person x={14} y={58} size={90} />
      <Person x={60} y={58} size={90} who="lan" clothes="rose" />
    </OnGround>
    <Heart x={66} y={28} size={30} />
  </>
));
