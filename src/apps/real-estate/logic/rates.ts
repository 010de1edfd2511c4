import { t } from '@/core/texts';
import { formatNumber } from '@/core/utils';

/** A part of the price that is earned or due each year; nothing while it isn't known. */
export const yearlyRate = (part?: number | null) =>
  typeof part === 'number'
    ? t('common.interest_rate_per_year', { rate: formatNumber(part * 100) })
    : undefined;
