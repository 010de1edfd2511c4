import { getAppInstanceId, getFCMToken } from '@/core/session';

/** How the servers know this phone again; a part that can't be read is null. */
export const describePhone = async (location: string) => ({
  app_instance_id: await getAppInstanceId(location),
  fcm_token: await getFCMToken(location),
});
