import { hasCamera } from './local/has-camera';
import type { PermissionName, Permissions, PermissionStatus } from './permissions';

const QUERIES = { notification: 'notifications', camera: 'camera', position: 'geolocation' } as const;
const STATES = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

const find = (name: keyof typeof QUERIES) =>
  navigator.permissions.query({ name: QUERIES[name] as globalThis.PermissionName });

const check = async (name: PermissionName): Promise<PermissionStatus> => {
  if (name === 'tracking' || name === 'contacts') return 'unavailable';
  try {
    // Without a camera there is nothing to allow.
    if (name === 'camera' && !(await hasCamera())) return 'granted';
    const { state } = await find(name);
    return STATES[state];
  } catch {
    return 'unavailable';
  }
};

const openCamera = async () => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: true });
  stream.getTracks().forEach((track) => track.stop());
  return true;
};

const findPosition = () =>
  new Promise<boolean>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(() => resolve(true), reject),
  );

/** Each answers whether the customer has said yes, which some browsers remember only for this page. */
const questions: Partial<Record<PermissionName, () => Promise<boolean>>> = {
  notification: async () => (await Notification.requestPermission()) === 'granted',
  camera: openCamera,
  position: findPosition,
};

export const permissions: Permissions = {
  check,
  request: async (name) => {
    const status = await check(name);
    if (status !== 'denied') return status;
    const isGranted = await questions[name]?.().catch(() => false);
    return isGranted ? 'granted' : check(name);
  },
  follow: (name, onChange) => {
    const stopping = new AbortController();
    const listen = async () => {
      if (name === 'tracking' || name === 'contacts') return;
      (await find(name)).addEventListener('change', onChange, stopping);
    };
    // Where a browser doesn't tell, the next look does.
    listen().catch(() => undefined);
    return () => stopping.abort();
  },
  // A page can't open the browser's settings.
  openSettings: async () => false,
};
