import { useEffect, useRef } from 'react';
import { navigationRef } from '@/core/navigation';
import { useKeepUnlockState } from '@/core/session';
import {
  setCurrentScreen,
  setMode,
  setPreviousScreen,
  setScrolling,
  useAppDispatch,
  useAppSelector,
} from '@/core/state';
import { useLogScreen } from '@/core/tracking';
import { hideBootSplash } from '@/platform/boot-splash';
import { enterScreen } from '@/platform/dialogs';
import { followDragging } from '@/platform/scrolling';
import { getFABModeByScreen } from './screens';

/** Until the tabs' code is there, their holder stands for the one that will show. */
const focusedScreen = () => {
  const route = navigationRef.getCurrentRoute();
  if (route?.name !== 'HomeTabBar') return route?.name;
  return (route.params as { screen?: string } | undefined)?.screen ?? 'HomeScreen';
};

/** Follows the focused screen: the floating button's mode, the screen log and the re-lock timer hang on it. */
export const useScreenChanges = () => {
  const dispatch = useAppDispatch();
  const keepUnlocked = useKeepUnlockState();
  const logScreen = useLogScreen();
  const isScrolling = useAppSelector((state) => state.fab.scrolling);
  const lastName = useRef<string>(undefined);
  // The work of the next turn uses the functions of that moment.
  const latest = useRef({ keepUnlocked, logScreen });
  useEffect(() => {
    latest.current = { keepUnlocked, logScreen };
  });

  useEffect(() => followDragging((isDragging) => void dispatch(setScrolling(isDragging))), [dispatch]);
  useEffect(() => {
    if (isScrolling) latest.current.keepUnlocked();
  }, [isScrolling]);

  const onReady = () => {
    hideBootSplash();
    lastName.current = focusedScreen();
  };

  const onStateChange = () => {
    const name = focusedScreen();
    const previous = lastName.current;
    lastName.current = name;
    dispatch(setMode(getFABModeByScreen(name)));
    if (!name || name === previous) return;
    setTimeout(() => {
      enterScreen();
      latest.current.keepUnlocked();
      latest.current.logScreen(name);
      dispatch(setPreviousScreen({ previousScreen: previous ?? '' }));
      dispatch(setCurrentScreen({ currentScreen: name }));
    });
  };

  return { onReady, onStateChange };
};
