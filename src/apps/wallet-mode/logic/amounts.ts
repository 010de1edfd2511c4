import { t } from '@/core/texts';
import { inDong } from '@/core/utils';

export interface DepositLimits {
  minDepositAmount: number;
  remainingDepositAmount: number;
}

/** What is wrong with a deposit of this amount; "" when nothing is. */
export const depositError = (amount: number, limits: DepositLimits) => {
  const { minDepositAmount: least, remainingDepositAmount: most } = limits;
  if (amount && amount < least) return t('zlp_deposit.error_min', { minDeposit: inDong(least) });
  if (amount > most) return t('zlp_deposit.error_max', { maxDeposit: inDong(most) });
  return '';
};

/** A balance can hold a part of a dong: what stays behind has to be a whole one at least, or nothing. */
const leavesCrumbs = (amount: number, balance: number) => amount !== balance && balance - amount < 1;

export const withdrawalError = (amount: number, { least, balance }: { least: number; balance: number }) => {
  if (amount && amount < least)
    return t('zlp_withdrawal_input.error_min_amount', { minAmount: inDong(least) });
  if (amount > balance) return t('zlp_withdrawal_input.error_max_amount');
  return amount && leavesCrumbs(amount, balance) ? t('zlp_withdrawal_input.error_amount_remaining') : '';
};

/** Whether the whole balance is offered in place of the amount. */
export const needsWholeBalance = (amount: number, balance: number) =>
  amount > 0 && balance > 0 && leavesCrumbs(amount, balance);
