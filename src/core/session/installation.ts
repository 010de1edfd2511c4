import { analytics } from '@/platform/analytics';
import { push } from '@/platform/push';

/** The address of this phone for pushes; null when it has none. */
export const getFCMToken = (_location: string): Promise<string | null> => push.getToken().catch(() => null);

/** The analytics service's id of this installation; null when it has none. */
export const getAppInstanceId = (_location: string): Promise<string | null> =>
  analytics.getAppInstanceId().catch(() => null);
