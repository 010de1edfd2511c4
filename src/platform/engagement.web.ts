import type { Engagement, EngagementRecord } from './engagement';
import { afterFrame } from '@/platform/frame';
import { localCustomer } from '@/platform/local/customer';
import { recordCall } from '@/platform/recorded-calls';
import { backendOrigin } from '@/platform/settings';

const record =
  (call: string) =>
  (...values: unknown[]) =>
    recordCall('engagement', call, ...values);

/** Nobody has an inbox before the first sign-in. */
let isKnown = false;

/** The local back end keeps the inbox. */
const ask = async (method: 'GET' | 'POST', query = '') => {
  if (!isKnown) return [];
  const answer = await localCustomer.send((headers) =>
    fetch(`${backendOrigin()}/engagement/inbox${query}`, { method, headers }),
  );
  if (!answer.ok) throw new Error(`The inbox answered ${answer.status}.`);
  return (await answer.json()) as { isRead: boolean }[];
};

const read = async () => {
  await afterFrame();
  return ask('GET');
};

/** Events on which the local back end acts, as the service would. */
const ANSWERED: readonly string[] = ['remind_upcoming_campaigns'];

const tell = (name: string, params?: EngagementRecord) => {
  if (!isKnown || !ANSWERED.includes(name)) return;
  const body = JSON.stringify({ name, params });
  void localCustomer
    .send((headers) => fetch(`${backendOrigin()}/engagement/events`, { method: 'POST', headers, body }))
    .catch(() => undefined);
};

export const engagement: Engagement = {
  logEvent: (name, params) => {
    recordCall('engagement', 'logEvent', name, params);
    tell(name, params);
  },
  logScreenView: record('logScreenView'),
  logIn: (profile) => {
    recordCall('engagement', 'logIn', profile);
    isKnown = !!profile.Identity;
  },
  setProfile: record('setProfile'),
  createChannel: record('createChannel'),
  setPushToken: record('setPushToken'),
  startInbox: record('startInbox'),
  getInboxMessages: read,
  getUnreadCount: async () => (await read()).filter(({ isRead }) => !isRead).length,
  markAsRead: (messageId) => {
    recordCall('engagement', 'markAsRead', messageId);
    void ask('POST', `?read=${encodeURIComponent(messageId)}`).catch(() => undefined);
  },
  logInboxView: record('logInboxView'),
  logInboxClick: record('logInboxClick'),
  getAttributionId: async () => {
    throw new Error('The engagement service is not reachable from a browser.');
  },
  getLaunchUrl: async () => undefined,
  listen: () => () => undefined,
};
