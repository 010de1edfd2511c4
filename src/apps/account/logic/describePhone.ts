import { useRef } from 'react';
import { getAppInstanceId, getFCMToken } from '@/core/session';

/** How the servers know this phone again; a part that can't be read is null. */
export const describePhone = async (location: string) => {
  const [app_instance_id, fcm_token] = await Promise.all([getAppInstanceId(location), getFCMToken(location)]);
  return { app_instance_id, fcm_token };
};

/**
 * The same as long as the code is: whoever heard nothing sends it again, and with a push token that has come meanwhile it
 * would be another request, whose code is used up.
 */
export const useDescribePhone = (location: string) => {
  const asked = useRef<{ code: string; phone: ReturnType<typeof describePhone> }>(undefined);
  return (code: string) => {
    if (asked.current?.code !== code) asked.current = { code, phone: describePhone(location) };
    return asked.current.phone;
  };
};
