import { Badge } from '../drawings/Badge';
import { Cloud } from '../drawings/Cloud';
import { palette } from '../drawings/palette';
import { scene } from './base/scene';

/** For what could not be read: a cloud, and the sign to try again. */
export const UnreadIcon = scene(() => (
  <>
    <Cloud x={30} y={30} size={100} tint={palette.sky} />
    <Badge x={86} y={76} size={42} sign="again" />
  </>
));
