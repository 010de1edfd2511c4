import { formatNumber } from '@/core/utils';

export const inDong = (amount?: number | null) => formatNumber(amount ?? 0, { showCurrency: true });
