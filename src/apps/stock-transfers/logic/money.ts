import { formatNumber } from '@/core/utils';

/** 12,000 đ */
export const money = (value: number | null | undefined) => formatNumber(value ?? 0, { showCurrency: true });
