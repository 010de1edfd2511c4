import { Bubble } from '../drawings/Bubble';
import { palette } from '../drawings/palette';
import { Person } from '../drawings/Person';
import { backdrop } from '../icons/base/backdrop';

export const CommunityBackground = backdrop(342, 171, 'pale', () => (
  <>
    <Person x={204} y={91} size={80} who="hoa" clothes="sun" />
    <Person x={258} y={91} size={80} />
    <Bubble x={240} y={36} size={48} tint={palette.amber} />
  </>
));
