import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useLatest } from '../utils';

/**
 * Takes the phone's back button while the component is there, and its screen in front. A handler that answers `false`
 * leaves it to others.
 */
export const useBackHandler = (handler: () => unknown) => {
  const navigation = use(NavigationContext);
  const latest = useLatest(() => navigation?.isFocused() !== false && handler());
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => latest.current() !== false);
    return () => listener.remove();
  }, [latest]);
};
