import { Bubble } from '../drawings/Bubble';
import { Person } from '../drawings/Person';
import { scene } from '../icons/base/scene';

export const CommunityOnboardTwo = scene(
  <>
    <Person x={24} y={58} size={56} clothes="sun" />
    <Person x={80} y={58} size={56} />
    <Bubble x={56} y={24} size={48} />
  </>,
);
