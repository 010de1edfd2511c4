import { codes } from './vi/codes';
import { invitation } from './vi/invitation';
import { referees } from './vi/referees';
import { rewards } from './vi/rewards';

export default {
  ...codes,
  ...invitation,
  ...referees,
  ...rewards,
  referral: { ...codes.referral, ...invitation.referral, ...referees.referral, ...rewards.referral },
} as const;
