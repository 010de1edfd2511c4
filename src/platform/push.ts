import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import { localPush } from './local/push';
import { hasCloudServices } from './settings';

export type PushMessage = {
  notification?: { title?: string; body?: string };
  data: Record<string, string>;
};

export type Push = {
  /** The address under which this phone receives pushes. Rejects when there is none. */
  getToken: () => Promise<string>;
  /** The message whose tap started the app, if one did. */
  getLaunchMessage: () => Promise<PushMessage | undefined>;
  /** Messages that arrive while the app is in front. Answers how to stop, as `onTapped` does. */
  onMessage: (handler: (message: PushMessage) => void) => () => void;
  /** Messages tapped while the app was in the background. */
  onTapped: (handler: (message: PushMessage) => void) => () => void;
  setBackgroundHandler: (handler: (message: PushMessage) => Promise<void>) => void;
};

const textsOf = (data: RemoteMessage['data'] = {}) =>
  Object.fromEntries(Object.entries(data).map(([key, value]) => [key, String(value)]));

const toMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  ...(notification && { notification: { title: notification.title, body: notification.body } }),
  data: textsOf(data),
});

const servicePush: Push = {
  getToken: () => getToken(getMessaging()),
  getLaunchMessage: async () => {
    const message = await getInitialNotification(getMessaging());
    return message ? toMessage(message) : undefined;
  },
  onMessage: (handler) => onMessage(getMessaging(), (message) => handler(toMessage(message))),
  onTapped: (handler) => onNotificationOpenedApp(getMessaging(), (message) => handler(toMessage(message))),
  setBackgroundHandler: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(toMessage(message))),
};

export const push = hasCloudServices ? servicePush : localPush;
