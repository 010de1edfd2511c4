import * as SecureStore from 'expo-secure-store';

export type Secret = { account: string; secret: string };

/** Secrets under keys, each with the account that it belongs to. Every function rejects when the store fails. */
export type SecretStore = {
  get: (key: string) => Promise<Secret | null>;
  set: (key: string, value: Secret) => Promise<void>;
  remove: (key: string) => Promise<void>;
};

export const secureStore: SecretStore = {
  get: async (key) => {
    const stored = await SecureStore.getItemAsync(key);
    return stored ? (JSON.parse(stored) as Secret) : null;
  },
  // A backup of an iPhone takes no session to another one.
  set: (key, value) =>
    SecureStore.setItemAsync(key, JSON.stringify(value), {
      keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
    }),
  remove: (key) => SecureStore.deleteItemAsync(key),
};
