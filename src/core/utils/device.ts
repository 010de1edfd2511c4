import { nativeApplicationVersion } from 'expo-application';

/** Texts that describe the phone to a partner. */
export const getDeviceInfo = async () => ({
  deviceName: '',
  osWithVersion: '',
  appVersion: nativeApplicationVersion ?? '',
  uniqueId: '',
});
