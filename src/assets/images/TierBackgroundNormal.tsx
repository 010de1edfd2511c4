import { backdrop } from '../icons/base/backdrop';

export const TierBackgroundNormal = backdrop(342, 160, 'blue');
