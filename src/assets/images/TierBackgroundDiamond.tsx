import { Medal } from '../drawings/Medal';
import { backdrop } from '../icons/base/backdrop';

export const TierBackgroundDiamond = backdrop(
  342,
  160,
  'diamond',
  <Medal metal="diamond" x={236} y={36} size={88} />,
);
