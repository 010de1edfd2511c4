/*
 * The waiting badge is drawn after the sheet so that it covers the lower right corner.
 */
import { Badge } from '../drawings/Badge';
import { Sheet } from '../drawings/Sheet';
import { scene } from './base/scene';

export const RodizoEmptyTransaction = scene(() => (
  <>
    <Sheet x={36} y={30} size={92} />
    <Badge sign="wait" x={86} y={82} size={42} />
  </>
));
