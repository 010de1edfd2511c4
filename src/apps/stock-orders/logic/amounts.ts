import { inDong } from '@/core/utils';

/** An amount that may have decimals, in whole dong. */
export const wholeDong = (amount?: number | null) =>
  inDong(typeof amount === 'number' ? Math.floor(amount) : undefined);
