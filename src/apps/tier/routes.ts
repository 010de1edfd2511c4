import { defineRoutes, type RouteName } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    TierHomeScreen: undefined;
    TierPolicyScreen: undefined;
    TierAhaScreen: { variant?: 'increased' | 'decreased' | 'end_trial' } | undefined;
    TierTrialScreen: { fromScreen: RouteName; referrerName?: string };
    TierPointHistoryScreen: undefined;
    TierLoyaltyStoreScreen: { tab?: 'store' | 'history' } | undefined;
    /** `source` is the brand's name, for the title. */
    TierGiftDetailScreen: { giftId: string; source: string; canBuy?: boolean };
    /** A bought voucher's `pid`. */
    TierClaimedGiftDetailScreen: { transactionId: string };
    TierPointHistoryDetailScreen: { id?: string };
  }
}

export const tierRoutes = defineRoutes(texts, {
  TierHomeScreen: () => import('./screens/TierHomeScreen').then((m) => m.TierHomeScreen),
  TierPolicyScreen: () => import('./screens/TierPolicyScreen').then((m) => m.TierPolicyScreen),
  TierAhaScreen: () => import('./screens/TierAhaScreen').then((m) => m.TierAhaScreen),
  TierTrialScreen: () => import('./screens/TierTrialScreen').then((m) => m.TierTrialScreen),
  TierLoyaltyStoreScreen: () =>
    import('./screens/TierLoyaltyStoreScreen').then((m) => m.TierLoyaltyStoreScreen),
  TierGiftDetailScreen: {
    screen: () => import('./screens/TierGiftDetailScreen').then((m) => m.TierGiftDetailScreen),
    subject: 'giftId',
  },
  TierClaimedGiftDetailScreen: {
    screen: () => import('./screens/TierClaimedGiftDetailScreen').then((m) => m.TierClaimedGiftDetailScreen),
    subject: 'transactionId',
  },
  TierPointHistoryScreen: () =>
    import('./screens/TierPointHistoryScreen').then((m) => m.TierPointHistoryScreen),
  TierPointHistoryDetailScreen: {
    screen: () =>
      import('./screens/TierPointHistoryDetailScreen').then((m) => m.TierPointHistoryDetailScreen),
    subject: 'id',
  },
});
