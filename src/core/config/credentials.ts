import { secureStore } from '@/platform/secure-store';

export const KEYCHAIN_KEY_ACCESS_TOKEN = 'access_token';
export const KEYCHAIN_KEY_REFRESH_TOKEN = 'refresh_token';
/** Addresses at the partner securities firm: whoever has one acts for the customer. */
export const KEYCHAIN_KEY_ORDER_PAGES = 'order_pages';
export const ZLP_KEYCHAIN_KEY_ACCESS_TOKEN = 'zlp_access_token';
export const ZLP_KEYCHAIN_KEY_REFRESH_TOKEN = 'zlp_refresh_token';

/** The secret kept under the key; "" when there is none. */
export const getCredentials = async (key: string): Promise<string> =>
  (await secureStore.get(key))?.secret ?? '';

/** Keeps a secret of an account (a user id or a wallet's phone number) in place of the key's earlier one. */
export const saveCredentials = (account: string, secret: string, key: string): Promise<void> =>
  secureStore.set(key, { account, secret });

export const removeCredentials = (key: string): Promise<void> => secureStore.remove(key);
