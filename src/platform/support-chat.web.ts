import type { SupportChat } from './support-chat';
import { recordCall } from '@/platform/recorded-calls';

const record =
  (call: string) =>
  (...values: unknown[]) =>
    recordCall('support-chat', call, ...values);

const recordLater =
  (call: string) =>
  async (...values: unknown[]) =>
    recordCall('support-chat', call, ...values);

/** Nobody answers here: there is no chat user and no message. */
export const supportChat: SupportChat = {
  start: () => recordCall('support-chat', 'start'),
  isOffered: false,
  showConversations: record('showConversations'),
  setUser: recordLater('setUser'),
  setUserProperties: recordLater('setUserProperties'),
  identifyUser: recordLater('identifyUser'),
  getUser: async () => null,
  getUserId: async () => undefined,
  getUnreadCount: async () => null,
  resetUser: record('resetUser'),
  sendMessage: record('sendMessage'),
  logEvent: record('logEvent'),
  setPushToken: record('setPushToken'),
  showPush: record('showPush'),
  ownsPush: async () => false,
  listen: () => () => undefined,
};
