/*
 * Marks a padlock with a check badge, drawn second so that it covers the lower right corner.
 */
import { Badge } from '../drawings/Badge';
import { Padlock } from '../drawings/Padlock';
import { scene } from './base/scene';

export const UpdateSuccessIcon = scene(() => (
  <>
    <Padlock x={42} y={34} size={76} />
    <Badge sign="check" x={92} y={80} size={40} />
  </>
));
