import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    ReferralInputScreen: undefined;
    /** From "UserProfileScreen" the customer comes back to it; else this is a step of the sign-up. */
    ReferralByCodeScreen: { fromScreen?: string } | undefined;
    ReferralByLinkScreen: undefined;
    ReferrerReferralScreen: undefined;
    /** The tab bar shows it without a back button. */
    ReferralScreen: { noBackButton?: boolean } | undefined;
  }
}

export const referralRoutes = defineRoutes(texts, {
  ReferralInputScreen: () => import('./screens/ReferralInputScreen').then((m) => m.ReferralInputScreen),
  ReferralByCodeScreen: () => import('./screens/ReferralByCodeScreen').then((m) => m.ReferralByCodeScreen),
  ReferralByLinkScreen: () => import('./screens/ReferralByLinkScreen').then((m) => m.ReferralByLinkScreen),
  ReferrerReferralScreen: () =>
    import('./screens/ReferrerReferralScreen').then((m) => m.ReferrerReferralScreen),
  ReferralScreen: () => import('./screens/ReferralScreen').then((m) => m.ReferralScreen),
});
