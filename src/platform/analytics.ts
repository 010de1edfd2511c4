import {
  getAnalytics,
  getAppInstanceId,
  logEvent,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import { hasCloudServices } from './settings';

export type EventParams = Record<string, unknown>;

export type Analytics = {
  logEvent: (name: string, params?: EventParams) => void | Promise<void>;
  setUserId: (id: string | null) => void | Promise<void>;
  setUserProperties: (properties: EventParams) => void | Promise<void>;
  /** The id that the service gave this installation, null when it gave none. */
  getAppInstanceId: () => Promise<string | null>;
};

const asTexts = (properties: EventParams) =>
  Object.fromEntries(
    Object.entries(properties).map(([name, value]) => [name, value == null ? null : String(value)]),
  );

export const analytics: Analytics = {
  logEvent: (name, params) => logEvent(getAnalytics(), name, params),
  setUserId: (id) => setUserId(getAnalytics(), id),
  setUserProperties: (properties) => setUserProperties(getAnalytics(), asTexts(properties)),
  getAppInstanceId: async () => (hasCloudServices ? getAppInstanceId(getAnalytics()) : null),
};
