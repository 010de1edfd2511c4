import { getAppInstanceId, getFCMToken } from '@/core/session';

/** How the servers know this phone again; a part that can't be read is null. */
export const describePhone = async (location: string) => {
  const [app_instance_id, fcm_token] = await Promise.all([getAppInstanceId(location), getFCMToken(location)]);
  return { app_instance_id, fcm_token };
};
