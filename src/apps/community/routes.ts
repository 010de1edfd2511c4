import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `tabIndex`: the tab that is shown first. */
    NotificationCenterScreen: { tabIndex?: number } | undefined;
  }
}

export const communityRoutes = defineRoutes(texts, {
  NotificationCenterScreen: () =>
    import('./screens/NotificationCenterScreen').then((m) => m.NotificationCenterScreen),
});
