import { TierDiamondIcon } from '@/assets/images/TierDiamondIcon';
import { TierGoldIcon } from '@/assets/images/TierGoldIcon';
import { TierNormalIcon } from '@/assets/images/TierNormalIcon';
import { TierSilverIcon } from '@/assets/images/TierSilverIcon';
import { t } from '@/core/texts';
import { formatNumber2VietnameseString } from '@/core/utils';

/** The ranks in their order, as tabs. */
export const TabRanks = [
  { id: 'regular', label: 'tier.shorthand_regular', Icon: TierNormalIcon },
  { id: 'silver', label: 'tier.shorthand_silver', Icon: TierSilverIcon },
  { id: 'gold', label: 'tier.shorthand_gold', Icon: TierGoldIcon },
  { id: 'diamond', label: 'tier.shorthand_diamond', Icon: TierDiamondIcon },
] as const;

export type TabRank = (typeof TabRanks)[number];

/** An amount that stays on one line. */
const short = (amount: number) => formatNumber2VietnameseString(amount).replaceAll(' ', '\u00a0');

/** The monthly average that earns a rank; 0 is no bound. */
export const getTierAumString = (from?: number | null, to?: number | null) => {
  if (from && to) return t('tier.from_aum_to_aum', { fromAum: short(from), toAum: short(to) });
  if (from) return t('tier.above_aum', { aum: short(from) });
  return to ? t('tier.below_aum', { aum: short(to) }) : '---';
};

const placeOf = (name?: string | null) => TabRanks.findIndex(({ id }) => id === (name ?? 'regular'));

/** A gift is open from its rank upwards. */
export const isItemMatchedRank = (customer?: string | null, gift?: string | null) =>
  placeOf(customer) >= placeOf(gift);

/** The ranks that may take a gift of this rank. */
export const getAvailableRanks = (gift?: string | null) => TabRanks.slice(Math.max(0, placeOf(gift)));
