import { defineRoutes, type TABS } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `screen`: the tab to show. */
    HomeTabBar: { screen?: keyof typeof TABS | 'ReferralScreen' } | undefined;
  }
}

export const homeTabBarRoutes = defineRoutes(texts, {
  HomeTabBar: () => import('./screens/HomeTabBar').then((m) => m.HomeTabBar),
});
