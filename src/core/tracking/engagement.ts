// What the app uses of the engagement service besides events: its inbox, its in-app messages and its pushes.
import { useEffect, useState } from 'react';
import { engagement } from '@/platform/engagement';
import { push } from '@/platform/push';
import { isProduction } from '../config';
import i18n from '../texts';
import { dayjs } from '../utils';
import { toEngagement } from './services';

export const NOTIFICATION_CHANNEL_ID = isProduction ? 'notification' : 'notifications-mavelo';
export const NOTIFICATION_CHANNEL_NAME = isProduction ? 'Notification from CleverTap' : 'Notification Mavelo';
export const NOTIFICATION_CHANNEL_DESCRIPTION = isProduction
  ? 'Notification from CleverTap'
  : 'Notification Mavelo Description';

export const CleverTapEvent = {
  CleverTapInAppNotificationButtonTapped: 'CleverTapInAppNotificationButtonTapped',
  CleverTapInAppNotificationDismissed: 'CleverTapInAppNotificationDismissed',
} as const;

/** An inbox message as the service gives it, under one `id` on both platforms. */
export type InboxMessage = { id: string; [field: string]: unknown };

/** Called once by the entry. Without the service there is nothing to set up. */
export const startEngagement = async (): Promise<void> => {
  try {
    engagement.createChannel(
      NOTIFICATION_CHANNEL_ID,
      NOTIFICATION_CHANNEL_NAME,
      NOTIFICATION_CHANNEL_DESCRIPTION,
    );
    engagement.startInbox();
    engagement.setPushToken(await push.getToken());
  } catch {
    // See above.
  }
};

/** Android gives each message as JSON text. */
const readMessage = (entry: unknown): InboxMessage[] => {
  try {
    const message = typeof entry === 'string' ? JSON.parse(entry) : entry;
    return message && typeof message === 'object' ? [{ ...message, id: message._id || message.id }] : [];
  } catch {
    return [];
  }
};

/** The inbox; messages that can't be read are left out. Rejects with the service's error. */
export const getAllCTAppInboxMessage = async (): Promise<InboxMessage[]> => {
  const entries = await engagement.getInboxMessages();
  return Array.isArray(entries) ? entries.flatMap(readMessage) : [];
};

export const getCTAppInboxMessageUnreadCount = (): Promise<number> => engagement.getUnreadCount();

export const getCleverTapAttributionIdentifier = (): Promise<string> => engagement.getAttributionId();

/** Gives the function that sets properties of the customer's profile at this service alone. */
export const useUpdateUser = () => toEngagement.updateProfile;

/** How long ago a moment was, in the app's language. */
export const getCTAppInboxCreatedAt = (seconds: number): string =>
  dayjs.unix(seconds).locale(i18n.language).fromNow();

export const logInboxView = (id: string): void => engagement.logInboxView(id);

export const markAsReadAppInbox = (id: string): void => {
  engagement.markAsRead(id);
  engagement.logInboxClick(id);
};

/** The inbox entries as the service gives them, once there are some. */
export const useGetAllInboxMessages = (): unknown[] | undefined => {
  const [messages, setMessages] = useState<unknown[]>();
  useEffect(() => {
    engagement.getInboxMessages().then(
      (entries) => Array.isArray(entries) && entries.length > 0 && setMessages(entries),
      () => undefined,
    );
  }, []);
  return messages;
};

export const useGetInboxMessageUnreadCount = (): number => {
  const [count, setCount] = useState(0);
  useEffect(() => {
    engagement.getUnreadCount().then(setCount, () => undefined);
  }, []);
  return count;
};

/** The service only hands over its in-app messages while somebody listens. */
export const useInAppNotification = (): void =>
  useEffect(() => {
    const ends = Object.values(CleverTapEvent).map((event) => engagement.listen(event, () => undefined));
    return () => ends.forEach((end) => end());
  }, []);
