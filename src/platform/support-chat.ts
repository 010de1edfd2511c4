import { Freshchat, FreshchatConfig, FreshchatMessage, FreshchatUser } from 'react-native-freshchat-sdk';

export type SupportChatSettings = { appId: string; appKey: string; domain: string; stringsBundle: string };
export type SupportChatUser = { email?: string; phone?: string; firstName?: string; lastName?: string };

export type SupportChatEvent =
  /** The number of unread messages changed. */
  | 'unread'
  /** The service issued a restore id for its user. */
  | 'restore-id'
  /** The customer did something in the chat; its name stands in `event_name`. */
  | 'action'
  /** The customer tapped one of the service's notifications. */
  | 'notification-tap';

export type SupportChat = {
  start: (settings: SupportChatSettings) => void;
  /** Whether there is a chat to show. */
  isOffered: boolean;
  showConversations: () => void;
  setUser: (user: SupportChatUser) => Promise<void>;
  setUserProperties: (properties: Record<string, string>) => Promise<void>;
  identifyUser: (externalId: string, restoreId: string | null) => Promise<void>;
  getUser: () => Promise<(SupportChatUser & { restoreId?: string }) | null>;
  getUserId: () => Promise<string | undefined>;
  /** Null when the service can't tell. */
  getUnreadCount: () => Promise<number | null>;
  resetUser: () => void;
  sendMessage: (tag: string, text: string) => void;
  logEvent: (name: string, params?: Record<string, unknown>) => void;
  /** The address under which this phone receives pushes. */
  setPushToken: (token: string) => void;
  /** Shows a push of the service's own, which is data only on Android. */
  showPush: (data: Record<string, string>) => void;
  /** Whether a push message with this data is one of the service's own. */
  ownsPush: (data: Record<string, string>) => Promise<boolean>;
  /** Listens to the service, one listener an event. Answers how to stop. */
  listen: (event: SupportChatEvent, handler: (details: { event_name?: string }) => void) => () => void;
};

const EVENTS = {
  unread: 'EVENT_UNREAD_MESSAGE_COUNT_CHANGED',
  'restore-id': 'EVENT_USER_RESTORE_ID_GENERATED',
  action: 'FRESHCHAT_EVENTS',
  'notification-tap': 'FRESHCHAT_NOTIFICATION_CLICKED',
} as const;

/** The service only answers a call that failed. It takes calls in their order: one that the next overtook was taken. */
const taken = (call: (onError: (error: unknown) => void) => void) =>
  new Promise<void>((resolve, reject) => {
    call(reject);
    Freshchat.getUser(() => resolve());
  });

let hasStarted = false;

export const supportChat: SupportChat = {
  start: ({ appId, appKey, domain, stringsBundle }) => {
    const config = new FreshchatConfig(appId, appKey);
    config.domain = domain;
    config.cameraCaptureEnabled = false;
    config.showNotificationBanner = false;
    config.stringsBundle = stringsBundle;
    Freshchat.init(config);
    hasStarted = true;
  },
  isOffered: true,
  showConversations: () => Freshchat.showConversations(),
  setUser: ({ email, phone, firstName, lastName }) =>
    taken((onError) => {
      const user = new FreshchatUser();
      user.email = email ?? null;
      user.phone = phone ?? null;
      user.firstName = firstName ?? null;
      user.lastName = lastName ?? null;
      Freshchat.setUser(user, onError);
    }),
  setUserProperties: (properties) => taken((onError) => Freshchat.setUserProperties(properties, onError)),
  identifyUser: (externalId, restoreId) =>
    taken((onError) => Freshchat.identifyUser(externalId, restoreId, onError)),
  getUser: () => new Promise((resolve) => Freshchat.getUser(resolve)),
  // On an iPhone the question would end the app when there is no id.
  getUserId: async () =>
    hasStarted ? new Promise((resolve) => Freshchat.getFreshchatUserId(resolve)) : undefined,
  getUnreadCount: () =>
    new Promise((resolve) =>
      Freshchat.getUnreadCountAsync(({ status, count }) => resolve(status ? count : null)),
    ),
  resetUser: () => Freshchat.resetUser(),
  sendMessage: (tag, text) => {
    const message = new FreshchatMessage();
    message.tag = tag;
    message.message = text;
    Freshchat.sendMessage(message);
  },
  logEvent: (name, params = {}) => Freshchat.trackEvent(name, params),
  setPushToken: (token) => Freshchat.setPushRegistrationToken(token),
  showPush: (data) => Freshchat.handlePushNotification(data),
  ownsPush: (data) => new Promise((resolve) => Freshchat.isFreshchatNotification(data, resolve)),
  listen: (event, handler) => {
    const name = Freshchat[EVENTS[event]];
    Freshchat.addEventListener(name, (details) => handler(details ?? {}));
    return () => Freshchat.removeEventListeners(name);
  },
};
