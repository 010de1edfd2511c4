/*
 * Two people side by side, the right one overlapping the left.
 */
import { Person } from '../drawings/Person';
import { picture } from './base/picture';

export const FriendShip = picture(26, 24, () => (
  <>
    <Person x={0} y={3} size={17} />
    <Person x={9} y={3} size={17} who="hoa" clothes="sun" />
  </>
));
