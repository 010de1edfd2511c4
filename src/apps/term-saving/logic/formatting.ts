import type { TextKey } from '@/core/texts';
import { formatNumber, inDong } from '@/core/utils';

/** With "+" before a gain. */
export const signedDong = (amount?: number | null) => inDong(amount, 'always');

/** A yearly fraction in per cent: 0.0625 is 6.25. */
export const inPercent = (rate?: number | null) => formatNumber((rate ?? 0) * 100, { decimalCount: 2 });

const DAYS_A_MONTH = 30;

export const monthsOf = (days?: number | null) => Math.round((days ?? 0) / DAYS_A_MONTH);

/** Where money from a term account goes. */
export const receiverText = (receiveMethod?: string | null): TextKey => {
  if (receiveMethod === 'bank_transfer') return 'common.bank_account';
  return receiveMethod === 'term_savings' ? 'common.term_saving' : 'common.flexible_saving';
};
