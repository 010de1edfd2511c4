import type { Analytics } from './analytics';
import { recordCall } from '@/platform/recorded-calls';
import { device } from '@/platform/device';

export const analytics: Analytics = {
  logEvent: (name, params) => recordCall('analytics', 'logEvent', name, params),
  setUserId: (id) => recordCall('analytics', 'setUserId', id),
  setUserProperties: (properties) => recordCall('analytics', 'setUserProperties', properties),
  getAppInstanceId: () => device.getId(),
};
