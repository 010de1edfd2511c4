import { backdrop } from '../icons/base/backdrop';

export const TierBackgroundSilver = backdrop(342, 160, 'silver');
