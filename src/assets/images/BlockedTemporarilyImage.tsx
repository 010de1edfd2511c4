import { Badge } from '../drawings/Badge';
import { Padlock } from '../drawings/Padlock';
import { scene } from '../icons/base/scene';

export const BlockedTemporarilyImage = scene(() => (
  <>
    <Padlock x={40} y={32} size={80} />
    <Badge sign="wait" x={94} y={82} size={42} />
  </>
));
