// What the documents, collections and nodes hold when the back end starts. `{origin}` stands for its address.
import { communityContent } from './community.ts';
import { fundPartnerContent } from './fundPartner.ts';
import { giftsContent } from './gifts.ts';
import { homeContent } from './home.ts';
import { identityContent } from './identity.ts';
import { insuranceContent } from './insurance.ts';
import { onboardingContent } from './onboarding.ts';
import { partnerSavingsContent } from './partnerSavings.ts';
import { savingsContent } from './savings.ts';
import { stocksContent } from './stocks.ts';

export const content: Record<string, unknown> = {
  ...identityContent,
  ...homeContent,
  ...savingsContent,
  ...giftsContent,
  ...insuranceContent,
  ...partnerSavingsContent,
  ...fundPartnerContent,
  ...onboardingContent,
  ...communityContent,
  ...stocksContent,
};
