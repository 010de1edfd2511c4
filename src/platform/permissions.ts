import type { PermissionResponse } from 'expo';
import { Linking, Platform } from 'react-native';

/**
 * "denied" can still be asked, "blocked" only changes in the phone's settings, "limited" allows a part,
 * "unavailable" means that this phone knows no such permission.
 */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export type PermissionName = 'notification' | 'tracking' | 'camera' | 'contacts' | 'position';

export type Permissions = {
  check: (name: PermissionName) => Promise<PermissionStatus>;
  /** Asks the customer where that is still possible, and answers what holds then. */
  request: (name: PermissionName) => Promise<PermissionStatus>;
  /** Tells when it has changed without the app having been away; answers how to stop. Phones have no such change. */
  follow: (name: PermissionName, onChange: () => void) => () => void;
  /** Opens the app's page in the phone's settings, and answers whether there is one. */
  openSettings: () => Promise<boolean>;
};

type Source = { read: () => Promise<PermissionResponse>; ask: () => Promise<PermissionResponse> };

const sources: Record<PermissionName, () => Promise<Source | undefined>> = {
  notification: async () => {
    const { getPermissionsAsync, requestPermissionsAsync } = await import('expo-notifications');
    return { read: getPermissionsAsync, ask: requestPermissionsAsync };
  },
  tracking: async () => {
    if (Platform.OS !== 'ios') return undefined;
    const tracking = await import('expo-tracking-transparency');
    if (!tracking.isAvailable()) return undefined;
    return { read: tracking.getTrackingPermissionsAsync, ask: tracking.requestTrackingPermissionsAsync };
  },
  camera: async () => {
    const { Camera } = await import('expo-camera');
    return { read: Camera.getCameraPermissionsAsync, ask: Camera.requestCameraPermissionsAsync };
  },
  contacts: async () => {
    const { getPermissionsAsync, requestPermissionsAsync } = await import('expo-contacts/legacy');
    return { read: getPermissionsAsync, ask: requestPermissionsAsync };
  },
  position: async () => {
    const location = await import('expo-location');
    return { read: location.getForegroundPermissionsAsync, ask: location.requestForegroundPermissionsAsync };
  },
};

const statusOf = (response: PermissionResponse): PermissionStatus => {
  const isLimited = 'accessPrivileges' in response && response.accessPrivileges === 'limited';
  if (response.granted) return isLimited ? 'limited' : 'granted';
  return response.canAskAgain ? 'denied' : 'blocked';
};

const run = async (name: PermissionName, how: keyof Source) => {
  const source = await sources[name]();
  return source ? statusOf(await source[how]()) : 'unavailable';
};

export const permissions: Permissions = {
  check: (name) => run(name, 'read'),
  request: (name) => run(name, 'ask'),
  follow: () => () => undefined,
  openSettings: async () => {
    await Linking.openSettings();
    return true;
  },
};
