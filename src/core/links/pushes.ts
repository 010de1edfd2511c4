import { useEffect } from 'react';
import { Platform } from 'react-native';
import { localNotifications } from '@/platform/local-notifications';
import { push, type PushMessage } from '@/platform/push';
import { supportChat } from '@/platform/support-chat';
import { visitAgain } from '../reading';
import { openWhenUnlocked } from './launch';

export const ANDROID_CHANNEL_ID = 'mavelo';

/** The support chat's pushes are data only on Android, which shows nothing of them by itself. */
const showChat = async ({ data }: PushMessage) => {
  if (Platform.OS === 'android' && (await supportChat.ownsPush(data))) supportChat.showPush(data);
};

/** Called once by the entry. A phone without pushes runs on without them. */
export const initFCM = (): void => {
  try {
    push.setBackgroundHandler((message) => showChat(message).catch(() => undefined));
    localNotifications.createChannel(ANDROID_CHANNEL_ID, 'Mavelo Channel').catch(() => undefined);
  } catch {
    // See above.
  }
};

/** In ms: an order for a basket is filled stock by stock, each with a push of its own. */
const BURST = 300;
let renewal: ReturnType<typeof setTimeout> | undefined;

/** A push tells that money has moved, or that something was decided: what shows is older. */
const renewShown = () => {
  renewal ??= setTimeout(() => {
    renewal = undefined;
    visitAgain();
  }, BURST);
};

const show = (message: PushMessage) => {
  showChat(message).catch(() => undefined);
  const { notification, data } = message;
  if (data.type !== 'fcm' || !notification) return;
  renewShown();
  const { deeplink } = data;
  localNotifications
    .show({ ...notification, channelId: ANDROID_CHANNEL_ID, data: deeplink ? { deeplink } : {} })
    .catch(() => undefined);
};

/** Shows pushes that arrive while the app is in front, with what they tell of, and opens what a pressed one names. */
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
