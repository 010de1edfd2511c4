import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  bottom_tab: { invest: 'Invest', portfolio: 'Portfolio', referral: 'Invite', community: 'Community' },
} satisfies Translated<typeof vi>;
