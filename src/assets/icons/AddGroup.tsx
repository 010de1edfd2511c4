import { Badge } from '../drawings/Badge';
import { Person } from '../drawings/Person';
import { disc } from './base/disc';

export const AddGroup = disc(
  <>
    <Person x={5} y={13} size={22} clothes="sky" />
    <Person x={15} y={11} size={26} />
    <Badge sign="plus" x={30} y={29} size={16} />
  </>,
);
