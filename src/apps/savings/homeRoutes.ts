import { defineRoutes, type RouteName } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    SavingsHomeScreen: undefined;
    SavingPortfolioScreen: undefined;
    SavingsPendingTransactionScreen: undefined;
    /** `fromScreen` is handed on to the purchase. */
    SavingsSelectProducts: { fromScreen?: RouteName } | undefined;
  }
}

export const savingsHomeRoutes = defineRoutes(texts, {
  SavingsHomeScreen: () => import('./screens/SavingsHomeScreen').then((m) => m.SavingsHomeScreen),
  SavingPortfolioScreen: () => import('./screens/SavingPortfolioScreen').then((m) => m.SavingPortfolioScreen),
  SavingsPendingTransactionScreen: () =>
    import('./screens/SavingsPendingTransactionScreen').then((m) => m.SavingsPendingTransactionScreen),
  SavingsSelectProducts: () => import('./screens/SavingsSelectProducts').then((m) => m.SavingsSelectProducts),
});
