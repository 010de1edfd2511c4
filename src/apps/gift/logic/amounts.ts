import { MULTIPLES_AMOUNT } from '@/core/savings';
import { t } from '@/core/texts';
import { inDong } from '@/core/utils';

export interface GiftBounds {
  least: number;
  most: number;
  /** The cap behind `most`, for when nothing is left of it. */
  limit: number;
}

/** What is wrong with a gift's amount; "" when nothing is. */
export const checkValidAmount = (value: number, { least, most, limit }: GiftBounds) => {
  if (value > most)
    return most === 0
      ? t('saving_input_screen.reached_limit_amount', { amount: inDong(limit) })
      : t('saving_input_screen.required_max_amount', { amount: inDong(most) });
  if (value < least) return t('saving_input_screen.required_min_amount', { amount: inDong(least) });
  return value % MULTIPLES_AMOUNT
    ? t('saving_input_screen.required_multiples_amount', { amount: inDong(MULTIPLES_AMOUNT) })
    : '';
};
