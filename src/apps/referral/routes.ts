import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    ReferralInputScreen: undefined;
    /** The tab bar shows it without a back button. */
    ReferralScreen: { noBackButton?: boolean } | undefined;
  }
}

export const referralRoutes = defineRoutes(texts, {
  ReferralInputScreen: () => import('./screens/ReferralInputScreen').then((m) => m.ReferralInputScreen),
  ReferralScreen: () => import('./screens/ReferralScreen').then((m) => m.ReferralScreen),
});
