/*
 * A phone with an up badge over its middle; the empty screen leaves room for the badge.
 */
import { Badge } from '../drawings/Badge';
import { Phone } from '../drawings/Phone';
import { scene } from './base/scene';

export const ForceUpdateImage = scene(() => (
  <>
    <Phone x={30} y={26} size={108} screen="empty" />
    <Badge sign="up" x={60} y={52} size={46} />
  </>
));
