import Constants from 'expo-constants';
import type { Device } from './device';
import { randomUuid } from '@/platform/random';
import { keyValue } from '@/platform/key-value';

const ID_KEY = 'device_id';

const makeId = async () => {
  const id = randomUuid();
  await keyValue.setItem(ID_KEY, id);
  return id;
};

let id: Promise<string> | undefined;

export const device: Device = {
  os: 'Web',
  osVersion: /(?:Chrome|Firefox|Version)\/([\d.]+)/.exec(globalThis.navigator?.userAgent ?? '')?.[1] ?? '',
  osBuild: '',
  model: 'Browser',
  modelId: '',
  manufacturer: '',
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: '1',
  isEmulator: false,
  getId: () => (id ??= keyValue.getItem(ID_KEY).then((known) => known ?? makeId())),
};
