import { FS_WITHDRAW_DEFAULT_MIN_AMOUNT } from '@/core/savings';
import { t } from '@/core/texts';
import { inDong, leastWithdrawal, wholeOnly } from '@/core/utils';

const LEAST = FS_WITHDRAW_DEFAULT_MIN_AMOUNT;

/** Whether the withdrawal would leave a rest behind that is too small to be withdrawn later. */
export const leavesTooLittle = (amount: number, withdrawable: number) =>
  amount !== withdrawable && withdrawable - amount < LEAST;

/** What is wrong with the amount of a withdrawal; "" when nothing is. */
export const judgeWithdrawal = (amount: number, withdrawable: number) => {
  if (!amount) return '';
  if (amount < leastWithdrawal(LEAST, withdrawable))
    return wholeOnly(LEAST, withdrawable) ?? t('common.error_min_amount', { minAmount: inDong(LEAST) });
  if (amount > withdrawable) return t('common.error_max_amount');
  return leavesTooLittle(amount, withdrawable) ? t('fs_withdraw_input.error_amount_remaining') : '';
};
