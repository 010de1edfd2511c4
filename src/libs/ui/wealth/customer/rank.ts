import { TierBackgroundDiamond } from '@/assets/images/TierBackgroundDiamond';
import { TierBackgroundGold } from '@/assets/images/TierBackgroundGold';
import { TierBackgroundNormal } from '@/assets/images/TierBackgroundNormal';
import { TierBackgroundSilver } from '@/assets/images/TierBackgroundSilver';
import { TierDiamondIcon } from '@/assets/images/TierDiamondIcon';
import { TierGoldIcon } from '@/assets/images/TierGoldIcon';
import { TierNormalIcon } from '@/assets/images/TierNormalIcon';
import { TierSilverIcon } from '@/assets/images/TierSilverIcon';
import { colorSet } from '@/core/theme';

/** The pictures and the name of a loyalty tier; an unknown one is the regular tier. */
export const getUserRankElements = (name?: string | null) => {
  switch (name) {
    case 'silver':
      return { bg: TierBackgroundSilver, icon: TierSilverIcon, label: 'tier.silver_member' } as const;
    case 'gold':
      return { bg: TierBackgroundGold, icon: TierGoldIcon, label: 'tier.gold_member' } as const;
    case 'diamond':
      return { bg: TierBackgroundDiamond, icon: TierDiamondIcon, label: 'tier.diamond_member' } as const;
    default:
      return { bg: TierBackgroundNormal, icon: TierNormalIcon, label: 'tier.regular_member' } as const;
  }
};

/** The tag of what a tier brings; the regular tier brings nothing. */
export const getTierTag = (name?: string | null) => {
  switch (name) {
    case 'silver':
      return { bgColor: colorSet.silver, icon: TierSilverIcon, label: 'tier.shorthand_silver' } as const;
    case 'gold':
      return { bgColor: colorSet.gold, icon: TierGoldIcon, label: 'tier.shorthand_gold' } as const;
    case 'diamond':
      return { bgColor: colorSet.diamond, icon: TierDiamondIcon, label: 'tier.shorthand_diamond' } as const;
    default:
      return undefined;
  }
};
