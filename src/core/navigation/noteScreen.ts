import { store } from '../state';
import { navigationRef } from './actions';
import { HOLDERS } from './names';

/** The screen that shows. A tab or a step counts from when its holder opens, and the home while the app still starts. */
const shownScreen = () => {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (!route || route.name === 'FlashScreen') return 'HomeScreen';
  if (route.name in HOLDERS) return route.name;
  const { screen } = (route.params ?? {}) as { screen?: string };
  if (route.name === 'HomeTabBar') return screen ?? 'HomeScreen';
  return screen && screen in HOLDERS ? screen : route.key;
};

/**
 * Notes where the customer is. The answer tells whether they still are, and the app isn't locked: what comes late opens
 * nothing above what they have gone on to. A tapped notice is followed a moment before the app locks: what it names may
 * open under the lock.
 */
export const noteScreen = ({ mayLock = false } = {}) => {
  const { id } = store.getState().user ?? {};
  const noted = shownScreen();
  return () => {
    const { user, pinCode } = store.getState();
    return shownScreen() === noted && user?.id === id && (mayLock || !pinCode.isLocked);
  };
};
