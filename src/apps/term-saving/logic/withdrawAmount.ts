import { t } from '@/core/texts';
import { inDong, leastWithdrawal, wholeOnly } from '@/core/utils';

export const MIN_SAVING_WITHDRAW = 50_000;
const MULTIPLES_SAVING_WITHDRAW = 1;

/** What is wrong with the amount of a withdrawal; "" when nothing is. */
export const judgeWithdrawal = (amount: number, available: number) => {
  const least = inDong(MIN_SAVING_WITHDRAW);
  if (!available) return t('ts_withdraw_screen.min_amount_required', { amount: least });
  if (amount < leastWithdrawal(MIN_SAVING_WITHDRAW, available))
    return wholeOnly(MIN_SAVING_WITHDRAW, available) ?? t('common.error_min_amount', { minAmount: least });
  if (amount > available) return t('common.error_max_amount');
  return amount % MULTIPLES_SAVING_WITHDRAW
    ? t('ts_withdraw_screen.multiples_required', { amount: inDong(MULTIPLES_SAVING_WITHDRAW) })
    : '';
};
