import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

/** The first screen of whoever is not signed in: the only one that the start itself knows. */
declare module '@/core/navigation' {
  interface RouteParams {
    WelcomeScreen: undefined;
  }
}

export const welcomeRoutes = defineRoutes(texts, {
  WelcomeScreen: {
    screen: () => import('./screens/WelcomeScreen').then((m) => m.WelcomeScreen),
    animation: 'fade',
    gestureEnabled: false,
  },
});
