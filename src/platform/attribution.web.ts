import type { Attribution } from './attribution';
import { recordCall } from '@/platform/recorded-calls';

export const attribution: Attribution = {
  start: () => recordCall('attribution', 'start'),
  logEvent: (name, params) => recordCall('attribution', 'logEvent', name, params),
  setUserId: (id) => recordCall('attribution', 'setUserId', id),
};
