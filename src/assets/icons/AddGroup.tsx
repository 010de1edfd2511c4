/*
 * Two people inside a disc, the larger one drawn last and so in front, with a plus badge at the
 * lower right.
 */
import { Badge } from '../drawings/Badge';
import { InDisc } from '../drawings/InDisc';
import { Person } from '../drawings/Person';
import { disc } from './base/disc';

export const AddGroup = disc(() => (
  <>
    <InDisc x={24} y={24} radius={24}>
      <Person x={0} y={15} size={31} who="lan" clothes="rose" />
      <Person x={14} y={13} size={35} />
    </InDisc>
    <Badge sign="plus" x={30} y={30} size={17} />
  </>
));
