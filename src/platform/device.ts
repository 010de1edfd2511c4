import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';

export type Device = {
  /** "Android", "iOS", or the browser's. */
  os: string;
  osVersion: string;
  /** The build of the system's version. */
  osBuild: string;
  model: string;
  /** Apple's identifier of the model, like "iPhone14,5"; "" elsewhere. */
  modelId: string;
  manufacturer: string;
  appVersion: string;
  buildNumber: string;
  isEmulator: boolean;
  /** The same id for as long as the app stays installed. Rejects when it can't be read. */
  getId: () => Promise<string>;
};

const readId = async () => {
  const id =
    Platform.OS === 'android' ? Application.getAndroidId() : await Application.getIosIdForVendorAsync();
  if (!id) throw new Error('The phone gives no device id now.');
  return id;
};

export const device: Device = {
  os: Platform.OS === 'ios' ? 'iOS' : 'Android',
  osVersion: ExpoDevice.osVersion ?? '',
  osBuild: ExpoDevice.osBuildId ?? '',
  model: ExpoDevice.modelName ?? '',
  modelId: (ExpoDevice.modelId as string | null) ?? '',
  manufacturer: ExpoDevice.manufacturer ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  isEmulator: !ExpoDevice.isDevice,
  getId: readId,
};
