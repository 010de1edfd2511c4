import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    ReferralInputScreen: undefined;
  }
}

export const referralRoutes = defineRoutes(texts, {
  ReferralInputScreen: () => import('./screens/ReferralInputScreen').then((m) => m.ReferralInputScreen),
});
