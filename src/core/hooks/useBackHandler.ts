import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useLatest } from '../utils';

/** Takes the phone's back button while the component is there; the handler answers whether it has dealt with it. */
export const useBackHandler = (handler: () => boolean) => {
  const latest = useLatest(handler);
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => latest.current());
    return () => listener.remove();
  }, [latest]);
};
