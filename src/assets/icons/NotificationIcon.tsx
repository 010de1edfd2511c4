/*
 * The white cloud is painted after the bell, so it hides the bell's lower right part where the two
 * overlap.
 */
import { Bell } from '../drawings/Bell';
import { Cloud } from '../drawings/Cloud';
import { palette } from '../drawings/palette';
import { scene } from './base/scene';

export const NotificationIcon = scene(() => (
  <>
    <Bell x={40} y={38} size={80} />
    <Cloud x={90} y={84} size={44} tint={palette.white} />
  </>
));
