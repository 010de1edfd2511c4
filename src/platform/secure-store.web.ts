import type { Secret, SecretStore } from './secure-store';
import { webStorage } from './web-storage';

/** Secrets live as long as their tab: they survive a reload and nothing else. */
const storage = webStorage('sessionStorage');
const nameOf = (key: string) => `secret:${key}`;

export const secureStore: SecretStore = {
  get: async (key) => {
    const stored = storage.getItem(nameOf(key));
    return stored ? (JSON.parse(stored) as Secret) : null;
  },
  set: async (key, value) => storage.setItem(nameOf(key), JSON.stringify(value)),
  remove: async (key) => storage.removeItem(nameOf(key)),
};
