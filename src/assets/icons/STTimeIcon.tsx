/*
 * Shows the waiting badge alone, at its default place and size.
 */
import { Badge } from '../drawings/Badge';
import { picture } from './base/picture';

export const STTimeIcon = picture(64, 64, () => <Badge sign="wait" />);
