import { useEffect } from 'react';
import { localNotifications } from '@/platform/local-notifications';
import { push, type PushMessage } from '@/platform/push';
import { openWhenUnlocked } from './launch';

export const ANDROID_CHANNEL_ID = 'mavelo';

/** Called once by the entry. A phone without pushes runs on without them. */
export const initFCM = (): void => {
  try {
    push.setBackgroundHandler(async () => undefined);
    localNotifications.createChannel(ANDROID_CHANNEL_ID, 'Mavelo Channel').catch(() => undefined);
  } catch {
    // See above.
  }
};

const show = ({ notification, data }: PushMessage) => {
  if (data.type !== 'fcm' || !notification) return;
  const { deeplink } = data;
  localNotifications
    .show({ ...notification, channelId: ANDROID_CHANNEL_ID, data: deeplink ? { deeplink } : {} })
    .catch(() => undefined);
};

/** Shows pushes that arrive while the app is in front, and opens what a pressed one names. */
export const useFcmForegroundNotification = (): void => {
  useEffect(() => {
    const stopMessages = push.onMessage(show);
    const stopPresses = localNotifications.onPress(({ deeplink }) => {
      if (deeplink) openWhenUnlocked(deeplink);
    });
    return () => {
      stopMessages();
      stopPresses();
    };
  }, []);
};
