import { backdrop } from '../icons/base/backdrop';

export const TierBackgroundDiamond = backdrop(342, 160, 'diamond');
