import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

/** The first screen of who is not signed in: the only one that the start itself knows. */
export const welcomeRoutes = defineRoutes(texts, {
  WelcomeScreen: () => import('./screens/WelcomeScreen').then((m) => m.WelcomeScreen),
});
