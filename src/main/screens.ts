import { welcomeRoutes } from '@/apps/account/welcomeRoutes';
import {
  loadedWhenOpened,
  PARTS,
  ROUTE_GROUPS,
  STEPS,
  TABS,
  type RouteName,
  type RouteTable,
} from '@/core/navigation';
import { loadedLater } from '@/core/utils/loadedLater';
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
  // The screen around a part stands without it.
  ...Object.fromEntries(
    PARTS.map((name) => [
      name,
      loadedLater(async () => {
        const part: NonNullable<RouteTable[RouteName]> = await (await loadRoutes()).loadScreen(name);
        await part.preload?.();
        return part;
      }),
    ]),
  ),
  FlashScreen,
  LaunchScreen,
  ...welcomeRoutes,
};
