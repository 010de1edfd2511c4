import { Bubble } from '../drawings/Bubble';
import { OnGround } from '../drawings/Ground';
import { Person } from '../drawings/Person';
import { scene } from '../icons/base/scene';

export const CommunityOnboardTwo = scene(() => (
  <>
    <OnGround>
      <Person x={10} y={66} size={82} who="tam" clothes="green" />
      <Person x={68} y={66} size={82} who="lan" />
    </OnGround>
    <Bubble x={57} y={22} size={46} />
  </>
));
