/*
 * Two people side by side and a smaller third, drawn last, in front and between them.
 */
import { Person } from '../drawings/Person';
import { picture } from './base/picture';

export const Family = picture(26, 24, () => (
  <>
    <Person x={0} y={3} size={14} />
    <Person x={12} y={3} size={14} who="lan" clothes="rose" />
    <Person x={7} y={11} size={12} who="hoa" clothes="sun" />
  </>
));
