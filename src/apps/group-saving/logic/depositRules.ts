import { MAX_SAVING_AMOUNT, MULTIPLES_AMOUNT } from '@/core/savings';
import { t } from '@/core/texts';
import { inDong } from '@/core/utils';

const SUGGESTIONS = [2_000_000, 5_000_000, 10_000_000];

/** What the keypad offers up to the most that can be paid in. */
export const suggestionsUpTo = (most: number) => {
  const fitting = SUGGESTIONS.filter((amount) => amount < most);
  return fitting.length < SUGGESTIONS.length && most > 0 ? [...fitting, most] : fitting;
};

interface Bounds {
  least: number;
  /** The most that the product still takes. */
  most: number;
  /** The most that a member may have in the campaign. */
  limit: number;
}

/** What is wrong with an amount; "" when nothing is. */
export const judgeAmount = (amount: number, { least, most, limit }: Bounds) => {
  if (amount < least) return t('saving_input_screen.required_min_amount', { amount: inDong(least) });
  if (amount > most) {
    if (most === 0) return t('saving_input_screen.reached_limit_amount', { amount: inDong(limit) });
    return t(
      most < limit ? 'saving_input_screen.max_saving_amount' : 'saving_input_screen.required_max_amount',
      {
        amount: inDong(most),
      },
    );
  }
  return amount % MULTIPLES_AMOUNT
    ? t('saving_input_screen.required_multiples_amount', { amount: inDong(MULTIPLES_AMOUNT) })
    : '';
};

/** No more than this may come in by bank in all, beside everything that the customer has saved. */
export const canTransfer = ({ due, saved }: { due: number; saved: number }) =>
  due < MAX_SAVING_AMOUNT - saved;
