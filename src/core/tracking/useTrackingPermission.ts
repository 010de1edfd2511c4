import { useEffect } from 'react';
import { AppState, Platform } from 'react-native';
import { permissions } from '@/platform/permissions';
import { useLogEvent } from './fanOut';

/** Asks iOS customers, when they come back to the app, whether their use of it may be tracked. */
export const useTrackingPermission = (): void => {
  const logEvent = useLogEvent();

  useEffect(() => {
    if (Platform.OS !== 'ios') return undefined;
    const ask = async () => {
      const status = await permissions.check('tracking');
      if (status !== 'denied' && status !== 'unavailable') return;
      const answer = await permissions.request('tracking');
      logEvent('permission_responsed', { allowed_tracking: answer === 'granted' });
    };
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') ask().catch(() => undefined);
    });
    return () => subscription.remove();
  }, [logEvent]);
};
