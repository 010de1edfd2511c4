import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { permissions } from '@/platform/permissions';
import { useLogEvent } from '../tracking';

/** Whether notifications are allowed. Each holder asks for them once, where that is still possible. */
export const usePushNotificationPermission = () => {
  const [isAllowedNotification, setIsAllowed] = useState(false);
  const hasAsked = useRef(false);
  const logEvent = useLogEvent();

  const check = useCallback(async () => {
    const status = await permissions.check('notification');
    if (!['denied', 'unavailable'].includes(status) || hasAsked.current) {
      setIsAllowed(status === 'granted');
      return;
    }
    hasAsked.current = true;
    const isGranted = (await permissions.request('notification')) === 'granted';
    setIsAllowed(isGranted);
    logEvent('permission_responsed', { allowed_notification: isGranted });
  }, [logEvent]);

  useEffect(() => {
    void check();
    let last = '';
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active' && (last === 'inactive' || last === 'background')) void check();
      last = state;
    });
    // A browser asks on the page itself, which stays in front.
    const stop = permissions.follow('notification', () => void check());
    return () => {
      listener.remove();
      stop();
    };
  }, [check]);

  return { isAllowedNotification };
};
