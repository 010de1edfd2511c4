// Every screen by its name. The features' tables grow with each screen, so the start does without them.
import type { NavigationAction } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { welcomeRoutes } from '@/apps/account/welcomeRoutes';
import { navigationRef, type RouteName, type RouteTable } from '@/core/navigation';
import { FABMode } from '@/core/state';
import { showFailure } from '@/core/toast';
import { FlashScreen } from './screens/FlashScreen';
import { LaunchScreen } from './screens/LaunchScreen';

const OF_THE_START: RouteTable = { FlashScreen, LaunchScreen, ...welcomeRoutes };

/** `parts` are what features draw on each other's screens. */
let known = { screens: OF_THE_START, parts: {} as RouteTable };
const isWhole = () => known.screens !== OF_THE_START;
const followers = new Set<() => void>();

export const loadScreens = async () => {
  const { SCREENS, PARTS } = await import('./routes');
  if (isWhole()) return;
  known = { screens: { ...OF_THE_START, ...SCREENS }, parts: PARTS };
  for (const tell of followers) tell();
};

const follow = (tell: () => void) => {
  followers.add(tell);
  return () => followers.delete(tell);
};

/** What is known by now. */
export const useScreens = () => useSyncExternalStore(follow, () => known);

/** What the floating button offers on a screen. */
export const getFABModeByScreen = (name = ''): FABMode =>
  name === 'HomeScreen' ? FABMode.default : (known.screens[name as RouteName]?.button ?? FABMode.invisible);

let waiting: NavigationAction[] = [];

/** Opens what was asked for before its screen was known. */
export const openWaiting = () => {
  const actions = waiting;
  waiting = [];
  for (const action of actions) navigationRef.dispatch(action);
};

/** Whoever is faster than the tables gets there as soon as they are. */
export const openWhenKnown = (action: NavigationAction) => {
  if (isWhole()) return;
  waiting.push(action);
  loadScreens().catch((error: unknown) => {
    waiting = [];
    showFailure(error);
  });
};
