import { Medal } from '../drawings/Medal';
import { backdrop } from '../icons/base/backdrop';

export const TierBackgroundNormal = backdrop(
  342,
  160,
  'blue',
  <Medal metal="normal" x={236} y={36} size={88} />,
);
