import type { Engagement } from './engagement';
import { recordCall } from '@/platform/recorded-calls';

const record =
  (call: string) =>
  (...values: unknown[]) =>
    recordCall('engagement', call, ...values);

/** Nobody fills an inbox here: it is empty. */
export const engagement: Engagement = {
  logEvent: record('logEvent'),
  logScreenView: record('logScreenView'),
  logIn: record('logIn'),
  setProfile: record('setProfile'),
  createChannel: record('createChannel'),
  setPushToken: record('setPushToken'),
  startInbox: record('startInbox'),
  getInboxMessages: async () => [],
  getUnreadCount: async () => 0,
  markAsRead: record('markAsRead'),
  logInboxClick: record('logInboxClick'),
  getAttributionId: async () => {
    throw new Error('The engagement service is not reachable from a browser.');
  },
  getLaunchUrl: async () => undefined,
  listen: () => () => undefined,
};
