import { defineRoutes, type RouteName, type TABS } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `screen`: the tab to show, with its `params`. */
    StockApp: { screen?: keyof typeof TABS; params?: object } | undefined;
    /** What a link asked for opens once the accounts are known. */
    STStockLaunchScreen: { screenName?: RouteName; screenParams?: object } | undefined;
    STDiscoveryScreen: undefined;
    STHomeScreen: undefined;
    STNotificationListingScreen: undefined;
    STAllStockNewsScreen: { stock: { code: string; id: string } };
    STBlogDetailScreen: { newsId: string };
  }
}

export const stockHomeRoutes = defineRoutes(texts, {
  StockApp: () => import('./screens/StockApp').then((m) => m.StockTabNavigator),
  STStockLaunchScreen: () => import('./screens/STStockLaunchScreen').then((m) => m.STStockLaunchScreen),
  STHomeScreen: () => import('./screens/STHomeScreen').then((m) => m.STHomeScreen),
  STDiscoveryScreen: () => import('./screens/STDiscoveryScreen').then((m) => m.STDiscoveryScreen),
  STNotificationListingScreen: () =>
    import('./screens/STNotificationListingScreen').then((m) => m.STNotificationListingScreen),
  STAllStockNewsScreen: () => import('./screens/STAllStockNewsScreen').then((m) => m.STAllStockNewsScreen),
  STBlogDetailScreen: () => import('./screens/STBlogDetailScreen').then((m) => m.STBlogDetailScreen),
});
