/*
 * Puts three people inside an InDisc as large as the backing disc; the bigger middle one comes
 * last and overlaps its neighbours.
 */
import { InDisc } from '../drawings/InDisc';
import { Person } from '../drawings/Person';
import { disc } from './base/disc';

export const GroupSavingIcon = disc(() => (
  <InDisc x={24} y={24} radius={24}>
    <Person x={-1} y={16} size={28} who="lan" clothes="rose" />
    <Person x={21} y={16} size={28} who="hoa" clothes="sun" />
    <Person x={7} y={14} size={34} />
  </InDisc>
));
