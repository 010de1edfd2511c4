// The package is a CommonJS module, whose names the linter can't see.
/* oxlint-disable import/namespace */
import * as CleverTap from 'clevertap-react-native';

export type EngagementRecord = Record<string, unknown>;

export type Engagement = {
  logEvent: (name: string, params?: EngagementRecord) => void;
  logScreenView: (name: string) => void;
  logIn: (profile: EngagementRecord) => void;
  setProfile: (properties: EngagementRecord) => void;
  /** Android's channel for the service's pushes. */
  createChannel: (id: string, name: string, description: string) => void;
  setPushToken: (token: string) => void;
  startInbox: () => void;
  /** The inbox as the service gives it: texts on Android, records on iOS. */
  getInboxMessages: () => Promise<unknown>;
  getUnreadCount: () => Promise<number>;
  markAsRead: (messageId: string) => void;
  logInboxView: (messageId: string) => void;
  logInboxClick: (messageId: string) => void;
  getAttributionId: () => Promise<string>;
  /** The link of the service's push that started the app. */
  getLaunchUrl: () => Promise<string | undefined>;
  /** Listens to an event of the service. Answers how to stop. */
  listen: (event: string, handler: () => void) => () => void;
};

type Answer = (error: unknown, value: unknown) => void;

const ask = <Value>(question: (answer: Answer) => void) =>
  new Promise<Value>((resolve, reject) =>
    question((error, value) => (error ? reject(error) : resolve(value as Value))),
  );

export const engagement: Engagement = {
  logEvent: (name, params) => CleverTap.recordEvent(name, params ?? {}),
  logScreenView: (name) => CleverTap.recordScreenView(name),
  logIn: (profile) => CleverTap.onUserLogin(profile),
  setProfile: (properties) => CleverTap.profileSet(properties),
  createChannel: (id, name, description) =>
    CleverTap.createNotificationChannel(id, name, description, 5, true),
  setPushToken: (token) => CleverTap.setFCMPushToken(token),
  startInbox: () => CleverTap.initializeInbox(),
  getInboxMessages: () => ask<unknown>((answer) => CleverTap.getAllInboxMessages(answer)),
  getUnreadCount: () => ask<number>((answer) => CleverTap.getInboxMessageUnreadCount(answer)),
  markAsRead: (messageId) => CleverTap.markReadInboxMessageForId(messageId),
  logInboxView: (messageId) => CleverTap.pushInboxNotificationViewedEventForId(messageId),
  logInboxClick: (messageId) => CleverTap.pushInboxNotificationClickedEventForId(messageId),
  getAttributionId: () => ask<string>((answer) => CleverTap.profileGetCleverTapAttributionIdentifier(answer)),
  getLaunchUrl: () => ask<string | undefined>((answer) => CleverTap.getInitialUrl(answer)),
  listen: (event, handler) => {
    CleverTap.addListener(event, handler);
    return () => CleverTap.removeListener(event);
  },
};
