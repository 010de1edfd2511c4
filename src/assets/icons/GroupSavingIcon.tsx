import { Person } from '../drawings/Person';
import { disc } from './base/disc';

export const GroupSavingIcon = disc(
  <>
    <Person x={4} y={15} size={20} clothes="sky" />
    <Person x={24} y={15} size={20} clothes="sun" />
    <Person x={11} y={12} size={26} />
  </>,
);
