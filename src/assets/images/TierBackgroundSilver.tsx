import { Medal } from '../drawings/Medal';
import { backdrop } from '../icons/base/backdrop';

export const TierBackgroundSilver = backdrop(
  342,
  160,
  'silver',
  <Medal metal="silver" x={236} y={36} size={88} />,
);
