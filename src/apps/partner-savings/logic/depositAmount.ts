import type { SavingsProduct, SavingsPromotion } from '@/core/state/slices/savingKafiPartner';
import { t } from '@/core/texts';
import { inDong } from '@/core/utils';

export const MIN_SAVING_KAFI_DEFAULT = 500_000;
export const MAX_SAVING_KAFI_DEFAULT = 15_000_000_000;

/** What can be deposited into a product. The partner's room for this customer stands over the product's own limit. */
export const depositBounds = (product?: SavingsProduct, room?: number) => ({
  least: product?.min_deposit || MIN_SAVING_KAFI_DEFAULT,
  most: room ?? (product?.max_deposit || MAX_SAVING_KAFI_DEFAULT),
});

/** Why the amount can't be deposited; "" when it can. */
export const judgeDeposit = (amount: number, { least, most }: ReturnType<typeof depositBounds>): string => {
  if (amount < least) return t('sa_kafi_input.required_min_amount', { amount: inDong(least) });
  if (amount > most) return t('sa_kafi_input.over_max_amount', { maxAmount: inDong(most) });
  return '';
};

/** Whether all of the amount gets the promotion's rate. */
export const isPromoted = (
  amount: number,
  { enabled, bonusEligibleRemainingDeposit: room }: Partial<SavingsPromotion> = {},
) => !!enabled && !!room && amount <= room;
