import { Badge } from '../drawings/Badge';
import { Sheet } from '../drawings/Sheet';
import { scene } from '../icons/base/scene';

export const STWSOpenAccountRejectedImage = scene(() => (
  <>
    <Sheet x={36} y={30} size={92} />
    <Badge sign="cross" x={88} y={82} size={42} />
  </>
));
