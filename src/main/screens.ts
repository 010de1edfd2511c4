import { welcomeRoutes } from '@/apps/account/welcomeRoutes';
import {
  loadedWhenOpened,
  ROUTE_GROUPS,
  STEPS,
  TABS,
  type RouteName,
  type RouteTable,
} from '@/core/navigation';
import { FlashScreen } from './screens/FlashScreen';
import { LaunchScreen } from './screens/LaunchScreen';

/** The features' route tables. They grow with every screen, so the start does without them. */
export const loadRoutes = () => import('./routes');

const names = [
  ...Object.values(ROUTE_GROUPS).flat(),
  ...Object.keys(TABS),
  ...Object.keys(STEPS),
] as RouteName[];

/** Every screen by route name. */
export const SCREENS: RouteTable = {
  ...Object.fromEntries(
    names.map((name) => [name, loadedWhenOpened(async () => (await loadRoutes()).loadScreen(name))]),
  ),
  FlashScreen,
  LaunchScreen,
  ...welcomeRoutes,
};
