import type { LocalNotifications } from './local-notifications';

type PressHandler = (data: Record<string, string>) => void;

const handlers = new Set<PressHandler>();

/** The browser's own notifications, where the customer allows them. */
export const localNotifications: LocalNotifications = {
  createChannel: async () => undefined,
  show: async ({ title = '', body, data = {} }) => {
    if (globalThis.Notification?.permission !== 'granted') return;
    const notification = new Notification(title, { body });
    notification.onclick = () => {
      globalThis.focus();
      notification.close();
      handlers.forEach((handler) => handler(data));
    };
  },
  onPress: (handler) => {
    handlers.add(handler);
    return () => void handlers.delete(handler);
  },
};
