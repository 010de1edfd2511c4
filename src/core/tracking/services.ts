// How each outside service is told of events, screens and customers. A service that fails is left out: nothing is
// shown, and the others still hear.
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { engagement } from '@/platform/engagement';
import { supportChat } from '@/platform/support-chat';
import { withoutPeople } from './personal';

export type EventParams = Record<string, unknown>;
/** A customer's id with any properties; a partial record sets only what it carries. */
export type UserRecord = { user_id: string; [property: string]: unknown };

const guarded =
  <Values extends unknown[]>(call: (...values: Values) => unknown) =>
  async (...values: Values): Promise<void> => {
    try {
      await call(...values);
    } catch {
      // See above.
    }
  };

const eventsTo = (log: (name: string, params?: EventParams) => unknown) =>
  guarded((name: string, params?: EventParams) => log(name, withoutPeople(params)));

const hasValue = (value: unknown) => value !== undefined && value !== null && value !== '';

const named = ({ first_name, last_name }: UserRecord) => [first_name, last_name].filter(hasValue).join(' ');

/** The profile as the engagement service reads it. What the record lacks is not said, or it would be emptied there. */
const toProfile = (record: UserRecord) => {
  const known = {
    Name: named(record),
    Identity: record.user_id,
    Email: record.email,
    Phone: record.phone,
    ct_reward_balance: record.reward_balance,
  };
  return { ...record, ...Object.fromEntries(Object.entries(known).filter(([, value]) => hasValue(value))) };
};

export const toAnalytics = {
  logEvent: eventsTo((name, params) => analytics.logEvent(name, params)),
  logScreen: guarded((name: string, params?: EventParams) =>
    analytics.logEvent('screen_view', { screen_class: name, screen_name: name, ...params }),
  ),
  setUserProfile: guarded(async (record: UserRecord) => {
    await analytics.setUserId(record.user_id);
    await analytics.setUserProperties(record);
  }),
};

export const toEngagement = {
  logEvent: eventsTo((name, params) => engagement.logEvent(name, params)),
  logScreen: guarded((name: string) => {
    engagement.logScreenView(name);
    engagement.logEvent('screen_view', { name });
  }),
  logIn: guarded((record: UserRecord) => engagement.logIn(toProfile(record))),
  updateProfile: guarded((properties: EventParams) => engagement.setProfile(properties)),
};

export const toSupportChat = {
  logEvent: eventsTo((name, params) => supportChat.logEvent(name, params)),
};

export const toAttribution = {
  logEvent: eventsTo((name, params) => attribution.logEvent(name, { ...params })),
  logScreen: guarded((name: string) => attribution.logEvent('screen_view', { name })),
  setUser: guarded((record: UserRecord) => attribution.setUserId(record.user_id)),
};
