import { t } from '@/core/texts';
import { inDong } from '@/core/utils';
import type { Withdrawable } from '../api/money';

interface Rules {
  available: Withdrawable;
  least: number;
  /** Limits that the partner sets for what leaves it. */
  hasLimits: boolean;
}

/** Why an amount can't be taken out of a sub-account; "" when it can. */
export const amountError = (amount: number, { available, least, hasLimits }: Rules): string => {
  if (amount > available.withdrawableAmount)
    return t('stock.rodizo_withdraw_input.error_not_enought_balance');
  if (amount < least) {
    // More than there is: the customer gets at the rest only by paying something in.
    const isRest = available.withdrawableAmount < least;
    const key = isRest ? 'error_rest_too_small' : 'error_min_value';
    return t(`stock.rodizo_withdraw_input.${key}`, { limit: inDong(least) });
  }
  if (!hasLimits) return '';
  const { withdrawLimitPerDay: perDay, withdrawLimitPerTime: perTime } = available;
  if (amount > perDay) return t('stock.rodizo_withdraw_input.error_per_day', { limit: inDong(perDay) });
  if (amount > perTime) return t('stock.rodizo_withdraw_input.error_per_time', { limit: inDong(perTime) });
  return '';
};
