import { DocumentPath, useSubscriberDocument } from '@/core/cloud';

interface ReferralScheme {
  /** Customers who joined later have a link only, no code. */
  releaseDate: string | number;
  /** Pictures of the rules. */
  policiesBySchemeId: Partial<Record<string, string>>;
  policy: string;
}

/** The referral scheme as it is configured now. */
export const useReferralScheme = () =>
  useSubscriberDocument<ReferralScheme>(DocumentPath.configs_referral).data;
