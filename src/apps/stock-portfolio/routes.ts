import type { StockAccount } from '@/core/constants/stock';
import { defineRoutes, type RouteName } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    /** They name a tab of an account, which then opens. */
    STPortfolioScreen: { accountType?: string; tabIndex?: number } | undefined;
    /** `accountId`: of a sub-account at the partner its number. */
    STPortfolioDetailScreen: { accountType: StockAccount; tabIndex?: number; accountId?: string };
    STFRSDepositInfo: { from_screen?: RouteName };
  }
}

export const stockPortfolioRoutes = defineRoutes(texts, {
  STPortfolioScreen: () => import('./screens/STPortfolioScreen').then((m) => m.STPortfolioScreen),
  STPortfolioDetailScreen: () =>
    import('./screens/STPortfolioDetailScreen').then((m) => m.STPortfolioDetailScreen),
  STFRSDepositInfo: () => import('./screens/STFRSDepositInfo').then((m) => m.STFRSDepositInfo),
});
