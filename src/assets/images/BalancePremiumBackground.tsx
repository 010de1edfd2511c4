import { backdrop } from '../icons/base/backdrop';

export const BalancePremiumBackground = backdrop(342, 150, 'diamond');
