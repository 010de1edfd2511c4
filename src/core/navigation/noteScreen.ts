import { store } from '../state';
import { focusedNavigators, navigationRef } from './actions';

/** From the outermost navigator to the innermost. */
const shownRoutes = () =>
  navigationRef.isReady() ? focusedNavigators().map(({ routes, index }) => routes[index]!) : [];

/**
 * Notes the screen that shows. The answer tells whether it still does, and the app isn't locked: what comes late opens
 * nothing above what the customer has gone on to.
 */
export const noteScreen = () => {
  const noted = shownRoutes();
  const isStart = noted[0]?.name === 'FlashScreen';
  return () => {
    if (store.getState().pinCode.isLocked) return false;
    const shown = shownRoutes();
    // The home takes the place of the first screen by itself.
    if (isStart && shown[0]?.name === 'HomeTabBar') return shown.length < 2 || shown[1]?.name === 'HomeScreen';
    // Tabs and steps are there a moment after the screen that holds them.
    return noted.every(({ key }, depth) => key === shown[depth]?.key);
  };
};
