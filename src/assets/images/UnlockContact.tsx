import { Badge } from '../drawings/Badge';
import { Person } from '../drawings/Person';
import { Phone } from '../drawings/Phone';
import { scene } from '../icons/base/scene';

export const UnlockContact = scene(() => (
  <>
    <Phone x={26} y={24} size={108} screen="empty" />
    <Person x={61} y={56} size={38} who="hoa" clothes="sun" />
    <Badge sign="plus" x={96} y={88} size={38} />
  </>
));
