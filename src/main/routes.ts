import { defineRoutes, type RouteTable } from '@/core/navigation';
import { pinRoutes } from '@/apps/account/pinRoutes';
import { sharedRoutes } from '@/screens/routes';
import { FlashScreen } from './screens/FlashScreen';
import { LaunchScreen } from './screens/LaunchScreen';

void defineRoutes;
/** The screen of every route that is built; the others open a notice. */
export const SCREENS: RouteTable = {
  FlashScreen,
  LaunchScreen,
  ...sharedRoutes,
  ...pinRoutes,
};
