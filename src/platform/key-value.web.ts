import type { KeyValueStore } from './key-value';
import { webStorage } from './web-storage';

const storage = webStorage('localStorage');

export const keyValue: KeyValueStore = {
  getItem: async (key) => storage.getItem(key),
  setItem: async (key, value) => storage.setItem(key, value),
  removeItem: async (key) => storage.removeItem(key),
  multiRemove: async (keys) => keys.forEach((key) => storage.removeItem(key)),
};
