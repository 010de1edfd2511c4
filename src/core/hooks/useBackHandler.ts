import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useLatest } from '../utils';

/** Takes the phone's back button while the component is there. A handler that answers `false` leaves it to others. */
export const useBackHandler = (handler: () => unknown) => {
  const latest = useLatest(handler);
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => latest.current() !== false);
    return () => listener.remove();
  }, [latest]);
};
