import * as Notifications from 'expo-notifications';

export type LocalNotification = {
  title?: string;
  body?: string;
  data?: Record<string, string>;
  /** Android's channel that it belongs to. */
  channelId?: string;
};

export type LocalNotifications = {
  /** Makes Android's channel; does nothing elsewhere. */
  createChannel: (id: string, name: string) => Promise<void>;
  show: (notification: LocalNotification) => Promise<void>;
  /** Calls with the data of each pressed notification, also of one that started the app. Answers how to stop. */
  onPress: (handler: (data: Record<string, string>) => void) => () => void;
};

const isPush = ({ trigger }: Notifications.NotificationRequest) =>
  !!trigger && 'type' in trigger && trigger.type === 'push';

/** While the app is in front it shows a push itself, as a notification of its own: the push stays silent. */
const handleNotification = async ({ request }: Notifications.Notification) => {
  const isOwn = !isPush(request);
  return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: false };
};
// Until it is told, the library shows everything.
Notifications.setNotificationHandler({ handleNotification });

export const localNotifications: LocalNotifications = {
  createChannel: async (id, name) => {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.DEFAULT,
    });
  },
  show: async ({ title, body, data, channelId }) => {
    await Notifications.scheduleNotificationAsync({
      content: { title, body, data },
      trigger: channelId ? { channelId } : null,
    });
  },
  onPress: (handler) => {
    const hear = ({ notification: { request } }: Notifications.NotificationResponse) => {
      Notifications.clearLastNotificationResponse();
      if (!isPush(request)) handler((request.content.data ?? {}) as Record<string, string>);
    };
    const subscription = Notifications.addNotificationResponseReceivedListener(hear);
    // The press that has started the app came before anybody listened.
    const first = Notifications.getLastNotificationResponse();
    if (first) hear(first);
    return () => subscription.remove();
  },
};
