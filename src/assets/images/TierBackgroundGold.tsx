import { Medal } from '../drawings/Medal';
import { backdrop } from '../icons/base/backdrop';

export const TierBackgroundGold = backdrop(342, 160, 'gold', <Medal metal="gold" x={236} y={36} size={88} />);
