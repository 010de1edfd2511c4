import type { SavingProductInfo } from '@/apps/savings/state';

export const isFlexible = ({ type }: SavingProductInfo) => type === 'fs';

/** In days. */
export const termOf = (product: SavingProductInfo) => product.matureInterestRate?.duration;
