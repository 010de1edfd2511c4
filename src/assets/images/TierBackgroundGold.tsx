import { backdrop } from '../icons/base/backdrop';

export const TierBackgroundGold = backdrop(342, 160, 'gold');
