import { device } from '@/platform/device';

/** Texts that describe the phone to a partner. */
export const getDeviceInfo = async () => ({
  deviceName: [device.manufacturer, device.model].filter(Boolean).join(' '),
  osWithVersion: `${device.os} ${device.osVersion}`,
  appVersion: device.appVersion,
  uniqueId: await device.getId(),
});
