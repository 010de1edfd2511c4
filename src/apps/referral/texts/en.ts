import type { Translated } from '@/core/texts';
import { codes } from './en/codes';
import { invitation } from './en/invitation';
import { referees } from './en/referees';
import { rewards } from './en/rewards';
import type vi from './vi';

export default {
  ...codes,
  ...invitation,
  ...referees,
  ...rewards,
  referral: { ...codes.referral, ...invitation.referral, ...referees.referral, ...rewards.referral },
} satisfies Translated<typeof vi>;
