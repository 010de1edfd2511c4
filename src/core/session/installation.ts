import { analytics } from '@/platform/analytics';
import { push } from '@/platform/push';
import { logEvent } from '../tracking';
import { inTime } from '../utils';

/** A service that says nothing holds up neither a sign-in nor the renewal of the tokens. */
const PATIENCE = 2000;

const orNull = async (read: () => Promise<string | null>, event: string, location: string) => {
  try {
    return await inTime(read, PATIENCE);
  } catch (error) {
    logEvent(event, { error: (error as Error | undefined)?.message ?? '', location });
    return null;
  }
};

/** The address of this phone for pushes; null when it has none. */
export const getFCMToken = (location: string): Promise<string | null> =>
  orNull(push.getToken, 'get_fcm_token_failed', location);

/** The analytics service's id of this installation; null when it has none. */
export const getAppInstanceId = (location: string): Promise<string | null> =>
  orNull(analytics.getAppInstanceId, 'get_app_instance_failed', location);
